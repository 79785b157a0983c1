import { TovinStatusReview, UserRoles } from '#/app/statuses'
import { contentsOf, findByText } from '#/backend/products'
import type { Product, User } from '#/backend/records/types'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { describeQueue, filterProducts, isFood, isSuppressed, isUnderReview } from '#/backend/reviewQueues'
import type { State } from '#/backend/state'

/** What data entry fills in, by the names under which staff ask for it. */
const gaps: Record<string, (product: Product) => boolean> = {
  name: ({ name }) => name === '',
  ingredients: product => contentsOf(product) === '',
  category: ({ categoryId }) => categoryId === '',
  brand: ({ brandId }) => brandId === '',
  image: ({ photo }) => photo === '',
}
const hasGap = (product: Product) => Object.values(gaps).some(isMissing => isMissing(product))

const hasOneIngredient = (product: Product) => /^[^,]+$/.test(contentsOf(product))

/** Honey, water and oil are complete with one. */
const purities = ['100025', '100029', '100032']

const DAY = 86_400_000
const dayOf = (date: number) => Math.floor(date / DAY)

const isDataEntry = ({ roles }: User) =>
  roles.includes(UserRoles.dataEntry) || roles.includes(UserRoles.promotedDataEntry)

/** The lists through which data entry completes the catalogue, and those that show what it has done. */
export const dataEntryQueueRoutes = (api: ApiRoutes, state: State) => {
  /** The newest come first: shoppers wait for them. */
  for (const role of ['employee', 'dataentry'])
    api.get(`/${role}/listProductsWithEmptyProperties`, context => {
      const { records } = state
      const { term = '', withSkipped, missingFilter = '', ...filters } = context.req.query()
      const isWanted = gaps[missingFilter] ?? hasGap
      const incomplete = records.products
        .filter(product => isWanted(product) && (withSkipped === 'true' || !product.isSkipped))
        .toReversed()
      const wanted = findByText(records, filterProducts(records, incomplete, filters), term)
      return succeed(context, describeQueue(context, records, wanted))
    })

  /** What shoppers scan and nobody can judge yet. Without a photo there is nothing to fill in from. */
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

  /** Their lists of ingredients may be cut off. One that was turned down leaves once somebody has looked at it. */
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

  for (const role of ['admin', 'promoteddataentry']) {
    /** What data entry has worked on, all of them or one, on whole days. Later corrections move nothing. */
    api.get(`/${role}/listCompletedProducts`, context => {
      const { start, end, dataEntryProfileId } = context.req.query()
      const firstDay = start ? dayOf(Number(start)) : 0
      const lastDay = end ? dayOf(Number(end)) : Number.POSITIVE_INFINITY
      const editorIds = state.records.users
        .filter(user => isDataEntry(user) && (!dataEntryProfileId || String(user.id) === dataEntryProfileId))
        .map(({ id }) => id)
      const wanted = state.records.products
        .flatMap(product => {
          const edit = product.edits.findLast(
            ({ userId, date }) =>
              editorIds.includes(userId) && dayOf(date) >= firstDay && dayOf(date) <= lastDay,
          )
          return edit ? [{ product, date: edit.date }] : []
        })
        .toSorted((one, other) => other.date - one.date)
        .map(({ product }) => product)
      return succeed(context, describeQueue(context, state.records, wanted))
    })

    api.get(`/${role}/getUsersEditedProducts`, context => {
      const { users, products } = state.records
      const editorIds = new Set(products.flatMap(({ edits }) => edits.map(({ userId }) => userId)))
      const editors = users
        .filter(user => isDataEntry(user) && editorIds.has(user.id))
        .map(({ id, email, firstname, lastname }) => ({ id, email, firstname, lastname, username: email }))
      return succeed(context, { users: editors })
    })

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
