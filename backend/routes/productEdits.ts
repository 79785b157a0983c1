import { change, demand } from '#/backend/changes'
import { noteEdit, readStatus, saveProduct } from '#/backend/productChanges'
import type { Product } from '#/backend/records/types'
import type { ApiRoutes } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import { countDecision, countWork } from '#/backend/staffWork'
import type { State } from '#/backend/state'

/** What staff decide about products. Shoppers see it at once. */
export const productEditRoutes = (api: ApiRoutes, state: State) => {
  const findProduct = (wanted: unknown) =>
    demand(
      state.records.products.find(({ id }) => id === wanted),
      'Product not found',
    )

  /** The same screens settle doubts about a product and the photos proposed for it. */
  const checkProposals = ({ id, isQuestionable }: Product, from: unknown) => {
    const isProposed = state.records.imageProposals.some(({ productId }) => productId === id)
    const isWaiting = from === 'Questionable' ? isQuestionable : isProposed
    demand(isWaiting || undefined, 'Somebody else has decided on this product')
  }
  const settleProposals = (product: Product, from: unknown) => {
    const { records } = state
    if (from === 'Questionable') product.isQuestionable = false
    records.imageProposals = records.imageProposals.filter(({ productId }) => productId !== product.id)
  }
  const dropReports = (product: Product) => {
    const { records } = state
    records.reportedIssues = records.reportedIssues.filter(({ productId }) => productId !== product.id)
  }

  type Step = (product: Product, from: unknown) => void
  const save = (mayDecide: boolean, settle: Step = () => {}, check: Step = () => {}) =>
    change(async context => {
      const form = await readForm(context)
      const { user } = context.var
      const product = findProduct(form.get('id'))
      const from = form.get('from')
      check(product, from)
      saveProduct(state.records, product, form, user, mayDecide)
      settle(product, from)
      // The editor of the shop's offers sends no name, and its saves are not counted.
      if (from) countDecision(state.records, user, from)
      else if (form.has('name')) countWork(state.records, user, 'totalEditItemsCount')
    })

  for (const role of ['admin', 'promoteddataentry', 'dataentry']) {
    const mayDecide = role !== 'dataentry'
    api.post(`/${role}/product/update`, save(mayDecide))
    api.post(`/${role}/product/imageProposal/update`, save(mayDecide, settleProposals, checkProposals))
  }

  for (const role of ['admin', 'promoteddataentry']) {
    api.post(`/${role}/product/reportedIssue/update`, save(true, dropReports))
    api.post(
      `/${role}/updateProductsApprovalStatus`,
      change(async context => {
        const wanted = await readJson(context, { products: [''], approvalStatus: '' })
        const approvalStatus = readStatus(wanted.approvalStatus)
        for (const product of wanted.products.map(findProduct))
          noteEdit(product, context.var.user, approvalStatus)
      }),
    )
  }

  api.get(
    '/promoteddataentry/product/questionable/:id',
    change(context => {
      findProduct(context.req.param('id')).isQuestionable = true
    }),
  )

  /** Hides a product until somebody asks for skipped ones. */
  api.get(
    '/dataentry/product/skip/:id',
    change(context => {
      findProduct(context.req.param('id')).isSkipped = true
    }),
  )

  api.get(
    '/employee/product/markExceptional/:id',
    change(context => {
      findProduct(context.req.param('id')).isExceptional = true
    }),
  )

  api.delete(
    '/employee/imageProposals/delete/:id',
    change(context => {
      const product = findProduct(context.req.param('id'))
      const from = context.req.query('from')
      checkProposals(product, from)
      settleProposals(product, from)
      countDecision(state.records, context.var.user, from)
    }),
  )

  api.delete(
    '/employee/reportedIssues/delete/:id',
    change(context => {
      dropReports(findProduct(context.req.param('id')))
      countDecision(state.records, context.var.user, 'ReportedIssue')
    }),
  )
}
