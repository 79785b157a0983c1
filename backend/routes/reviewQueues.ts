import type { Context } from 'hono'
import { TovinStatusReview } from '#/app/statuses'
import type { Product } from '#/backend/records/types'
import { type Api, type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import {
  createBadIngredientTest,
  describeForStaff,
  describeSubmissions,
  filterProducts,
  isFood,
  isUnderReview,
  sortProducts,
} from '#/backend/reviewQueues'
import type { State } from '#/backend/state'

const { isApproved, notDudovAdizivad, underReview } = TovinStatusReview

/** The lists through which staff work, product by product. */
export const reviewQueueRoutes = (api: ApiRoutes, state: State) => {
  const describePage = (context: Context<Api>, products: Product[], usualSize = 8) =>
    describeForStaff(context, state.records, takePage(products, readPage(context, usualSize)))

  api.get('/employee/product/id/:id', context => {
    const product = state.records.products.find(({ id }) => id === context.req.param('id'))
    if (!product) return refuse(context, 'Product not found')
    return succeed(context, { product: describeForStaff(context, state.records, [product])[0] })
  })

  /** Suppressed are the products that staff have put aside. */
  api.get('/employee/listCustomerProducts', context => {
    const { popular, sort, showSuppressed } = context.req.query()
    const isSuppressed = ({ isQuestionable, isExceptional }: Product) => isQuestionable || isExceptional
    const wanted = state.records.products.filter(
      product =>
        isUnderReview(product) &&
        isFood(product) &&
        (popular !== 'true' || product.scanCounter > 0) &&
        isSuppressed(product) === (showSuppressed === 'true'),
    )
    const products = sortProducts(wanted, sort)
    return succeed(context, { products: describePage(context, products), total: products.length })
  })

  api.get('/admin/listImageProposals', context => {
    const { products, imageProposals } = state.records
    const wanted = products.filter(({ id }) => imageProposals.some(({ productId }) => productId === id))
    return succeed(context, {
      products: describePage(context, wanted, 12).map(product => ({
        ...product,
        imageProposals: describeSubmissions(context, imageProposals, product.id),
      })),
      total: wanted.length,
      pendingTotal: wanted.filter(isUnderReview).length,
    })
  })

  for (const role of ['admin', 'promoteddataentry', 'dataentry'])
    api.get(`/${role}/listQuestionableProducts`, context => {
      const { sort, hasIngredientImage } = context.req.query()
      const { products, imageProposals } = state.records
      const wanted = products.filter(
        ({ isQuestionable, ingredientPhoto }) =>
          isQuestionable && (hasIngredientImage !== 'true' || ingredientPhoto !== ''),
      )
      return succeed(context, {
        products: describePage(context, sortProducts(wanted, sort)).map(product => {
          const proposals = describeSubmissions(context, imageProposals, product.id)
          return proposals.length > 0 ? { ...product, imageProposals: proposals } : product
        }),
        total: wanted.length,
      })
    })

  for (const role of ['admin', 'promoteddataentry']) {
    /** Without a status, what waits for one. */
    api.get(`/${role}/listPendingReviewProducts`, context => {
      const { sort, ...filters } = context.req.query()
      const wanted = filterProducts(state.records, state.records.products, {
        ...filters,
        approvalStatus: filters.approvalStatus || underReview,
      })
      return succeed(context, {
        products: describePage(context, sortProducts(wanted, sort)),
        total: wanted.length,
      })
    })

    /** Products whose status contradicts their ingredients. Exceptions are those that staff have agreed to. */
    const listContradictions = (path: string, approvalStatus: TovinStatusReview, isBad: boolean) =>
      api.get(`/${role}/${path}`, context => {
        const { records } = state
        const { sort, showExceptional, categoriesFilter } = context.req.query()
        const hasBadIngredients = createBadIngredientTest(records)
        const wanted = filterProducts(records, records.products, { approvalStatus, categoriesFilter }).filter(
          product =>
            product.isExceptional === (showExceptional === 'true') && hasBadIngredients(product) === isBad,
        )
        return succeed(context, {
          products: describePage(context, sortProducts(wanted, sort)),
          total: wanted.length,
        })
      })
    listContradictions('listApprovedProductsWithBadIngredients', isApproved, true)
    listContradictions('listNotApprovedProductsWithNoBadIngredients', notDudovAdizivad, false)

    api.get(`/${role}/listReportedIssues`, context => {
      const { sort, foodOnly } = context.req.query()
      const { products, reportedIssues } = state.records
      const wanted = products.filter(
        product =>
          (foodOnly !== 'true' || isFood(product)) &&
          reportedIssues.some(({ productId }) => productId === product.id),
      )
      return succeed(context, {
        products: describePage(context, sortProducts(wanted, sort), 12).map(product => ({
          ...product,
          reportedIssues: describeSubmissions(context, reportedIssues, product.id),
        })),
        total: wanted.length,
      })
    })
  }
}
