import { TovinStatusReview } from '#/app/statuses'
import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import {
  createBadIngredientTest,
  describeForStaff,
  describeQueue,
  describeSubmissions,
  filterProducts,
  isFood,
  isSuppressed,
  isUnderReview,
} from '#/backend/reviewQueues'
import type { State } from '#/backend/state'

const { isApproved, notDudovAdizivad, underReview } = TovinStatusReview

/** The lists through which staff work, product by product. */
export const reviewQueueRoutes = (api: ApiRoutes, state: State) => {
  api.get('/employee/product/id/:id', context => {
    const product = state.records.products.find(({ id }) => id === context.req.param('id'))
    if (!product) return refuse(context, 'Product not found')
    return succeed(context, { product: describeForStaff(context, state.records, [product])[0] })
  })

  api.get('/employee/listCustomerProducts', context => {
    const { popular, showSuppressed } = context.req.query()
    const wanted = state.records.products.filter(
      product =>
        isUnderReview(product) &&
        isFood(product) &&
        (popular !== 'true' || product.scanCounter > 0) &&
        isSuppressed(product) === (showSuppressed === 'true'),
    )
    return succeed(context, describeQueue(context, state.records, wanted))
  })

  for (const role of ['admin', 'promoteddataentry', 'dataentry']) {
    /** Leaves out doubted products: they wait among the questionable ones, with their proposals. */
    api.get(`/${role}/listImageProposals`, context => {
      const { products, imageProposals } = state.records
      const wanted = products.filter(
        ({ id, isQuestionable }) =>
          !isQuestionable && imageProposals.some(({ productId }) => productId === id),
      )
      const proposalsOf = (id: string) => ({
        imageProposals: describeSubmissions(context, imageProposals, id),
      })
      return succeed(context, {
        ...describeQueue(context, state.records, wanted, proposalsOf),
        pendingTotal: wanted.filter(isUnderReview).length,
      })
    })

    api.get(`/${role}/listQuestionableProducts`, context => {
      const hasIngredientImage = context.req.query('hasIngredientImage')
      const { products, imageProposals } = state.records
      const wanted = products.filter(
        ({ isQuestionable, ingredientPhoto }) =>
          isQuestionable && (hasIngredientImage !== 'true' || ingredientPhoto !== ''),
      )
      const proposalsOf = (id: string) => {
        const proposals = describeSubmissions(context, imageProposals, id)
        return proposals.length > 0 ? { imageProposals: proposals } : {}
      }
      return succeed(context, describeQueue(context, state.records, wanted, proposalsOf))
    })
  }

  for (const role of ['admin', 'promoteddataentry']) {
    /** Lists the products under review, unless another status is asked for. */
    api.get(`/${role}/listPendingReviewProducts`, context => {
      const filters = context.req.query()
      const wanted = filterProducts(state.records, state.records.products, {
        ...filters,
        approvalStatus: filters.approvalStatus || underReview,
      })
      return succeed(context, describeQueue(context, state.records, wanted))
    })

    /** Products whose status contradicts their ingredients. Exceptions are those that staff have agreed to. */
    const listContradictions = (path: string, approvalStatus: TovinStatusReview, isBad: boolean) =>
      api.get(`/${role}/${path}`, context => {
        const { records } = state
        const { showExceptional, categoriesFilter } = context.req.query()
        const hasBadIngredients = createBadIngredientTest(records)
        const wanted = filterProducts(records, records.products, { approvalStatus, categoriesFilter }).filter(
          product =>
            product.isExceptional === (showExceptional === 'true') && hasBadIngredients(product) === isBad,
        )
        return succeed(context, describeQueue(context, state.records, wanted))
      })
    listContradictions('listApprovedProductsWithBadIngredients', isApproved, true)
    listContradictions('listNotApprovedProductsWithNoBadIngredients', notDudovAdizivad, false)

    api.get(`/${role}/listReportedIssues`, context => {
      const foodOnly = context.req.query('foodOnly')
      const { products, reportedIssues } = state.records
      const wanted = products.filter(
        product =>
          (foodOnly !== 'true' || isFood(product)) &&
          reportedIssues.some(({ productId }) => productId === product.id),
      )
      const reportsOf = (id: string) => ({ reportedIssues: describeSubmissions(context, reportedIssues, id) })
      return succeed(context, describeQueue(context, state.records, wanted, reportsOf))
    })
  }
}
