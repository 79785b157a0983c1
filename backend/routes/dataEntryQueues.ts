import { TovinStatusReview } from '#/app/statuses'
import { describeDoers, listByDeed } from '#/backend/dataEntryWork'
import { contentsOf, findByText } from '#/backend/products'
import type { Product } from '#/backend/records/types'
import { type ApiRoutes, succeed } from '#/backend/replies'
import {
  describeQueue,
  filterProducts,
  isFood,
  isSuppressed,
  isUnderReview,
  ruleOf,
} from '#/backend/reviewQueues'
import type { State } from '#/backend/state'

/** What a product may lack, by the names that staff filter with. */
const gaps: Record<string, (product: Product) => boolean> = {
  name: ({ name }) => name === '',
  ingredients: product => contentsOf(product) === '',
  category: ({ categoryId }) => categoryId === '',
  brand: ({ brandId }) => brandId === '',
  image: ({ photo }) => photo === '',
}
const hasGap = (product: Product) => Object.values(gaps).some(isMissing => isMissing(product))

const hasOneIngredient = (product: Product) => /^[^,]+$/.test(contentsOf(product))

/** Shelves for honey, water and oil, which are complete with one ingredient. */
const purities = ['100025', '100029', '100032']

/** The lists through which data entry completes the catalogue, and those that show what it has done. */
export const dataEntryQueueRoutes = (api: ApiRoutes, state: State) => {
  /** The newest come first: shoppers wait for them. */
  for (const role of ['employee', 'dataentry'])
    api.get(`/${role}/listProductsWithEmptyProperties`, context => {
      const { records } = state
      const { term = '', withSkipped, missingFilter, ...filters } = context.req.query()
      const isWanted = ruleOf(gaps, missingFilter, hasGap)
      const incomplete = records.products
        .filter(product => isWanted(product) && (withSkipped === 'true' || !product.isSkipped))
        .toReversed()
      const wanted = findByText(records, filterProducts(records, incomplete, filters), term)
      return succeed(context, describeQueue(context, records, wanted))
    })

  /** Products that shoppers scan and nobody can judge yet. Without a photo there is nothing to enter. */
  api.get('/dataentry/listCustomerProducts', context => {
    const { popular, showSuppressed } = context.req.query()
    const wanted = state.records.products.filter(
      product =>
        isUnderReview(product) &&
        isFood(product) &&
        product.photo !== '' &&
        hasGap(product) &&
        (popular !== 'true' || product.scanCounter > 0) &&
        isSuppressed(product) === (showSuppressed === 'true'),
    )
    return succeed(context, describeQueue(context, state.records, wanted))
  })

  /** Products whose list of ingredients may be cut off. Rejected ones leave once somebody has edited them. */
  api.get('/dataentry/listNotApprovedProductsWithOneIngredient', context => {
    const showExceptional = context.req.query('showExceptional') === 'true'
    const isUnseen = ({ approvalStatus, edits }: Product) =>
      approvalStatus === TovinStatusReview.notDudovAdizivad && edits.length === 0
    const wanted = state.records.products.filter(
      product =>
        (isUnderReview(product) || isUnseen(product)) &&
        hasOneIngredient(product) &&
        !purities.includes(product.categoryId) &&
        product.isExceptional === showExceptional,
    )
    return succeed(context, describeQueue(context, state.records, wanted))
  })

  /** Products that data entry has made from shoppers' photos, until somebody judges them. */
  const creationOf = (product: Product) =>
    product.creation && isUnderReview(product) ? [product.creation] : []
  api.get('/admin/listCustomerProducts', context =>
    succeed(context, listByDeed(context, state.records, creationOf)),
  )
  api.get('/admin/getUsersCreatedProducts', context =>
    succeed(context, describeDoers(state.records, creationOf)),
  )

  for (const role of ['admin', 'promoteddataentry']) {
    /** Products that data entry has worked on. Later corrections don't change their place. */
    const editsOf = ({ edits }: Product) => edits
    api.get(`/${role}/listCompletedProducts`, context =>
      succeed(context, listByDeed(context, state.records, editsOf)),
    )
    api.get(`/${role}/getUsersEditedProducts`, context =>
      succeed(context, describeDoers(state.records, editsOf)),
    )

    /** Products that promoted data entry has approved and nobody has checked since. */
    const approvalsOf = ({ approval }: Product) => (approval ? [approval] : [])
    api.get(`/${role}/listApprovedDataEntryProducts`, context =>
      succeed(context, listByDeed(context, state.records, approvalsOf)),
    )
    api.get(`/${role}/getUsersByApprovedByDataEntryProducts`, context =>
      succeed(context, describeDoers(state.records, approvalsOf)),
    )

    /** The whole catalogue: the online retailer could have any of it. */
    api.get(`/${role}/listAmazonProducts`, context => {
      const { isAmazonSellable, ...filters } = context.req.query()
      const wanted = filterProducts(state.records, state.records.products, filters).filter(
        ({ isAtRetailer }) => !isAmazonSellable || isAtRetailer === (isAmazonSellable === 'true'),
      )
      return succeed(context, describeQueue(context, state.records, wanted))
    })
  }
}
