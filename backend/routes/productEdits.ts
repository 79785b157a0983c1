import type { Context } from 'hono'
import { noteEdit, RefusedChange, readStatus, saveProduct } from '#/backend/productChanges'
import type { Product } from '#/backend/records/types'
import { type Api, type ApiRoutes, succeed } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

/** The editors of staff look for `error`. */
const refuseEdit = (context: Context, error: string) =>
  context.json({ status: 'failed', error, messages: [error] })

/** What staff decide about products. Shoppers see it at once. */
export const productEditRoutes = (api: ApiRoutes, state: State) => {
  const findProduct = (wanted: unknown) => {
    const product = state.records.products.find(({ id }) => id === wanted)
    if (!product) throw new RefusedChange('Product not found')
    return product
  }

  /** Answers with the reason if the change is refused. */
  const change =
    (apply: (context: Context<Api>) => Promise<void> | void) => async (context: Context<Api>) => {
      try {
        await apply(context)
      } catch (error) {
        if (error instanceof RefusedChange) return refuseEdit(context, error.message)
        throw error
      }
      return succeed(context)
    }

  const dropProposals = (product: Product) => {
    const { records } = state
    records.imageProposals = records.imageProposals.filter(({ productId }) => productId !== product.id)
  }
  const dropReports = (product: Product) => {
    const { records } = state
    records.reportedIssues = records.reportedIssues.filter(({ productId }) => productId !== product.id)
  }

  const save = (mayDecide: boolean, settle: (product: Product) => void = () => {}) =>
    change(async context => {
      const form = await readForm(context)
      const product = findProduct(form.get('id'))
      saveProduct(state.records, product, form, context.var.user, mayDecide)
      // The same screens settle doubts about a product and the photos proposed for it.
      if (form.get('from') === 'Questionable') product.isQuestionable = false
      settle(product)
    })

  for (const role of ['admin', 'promoteddataentry', 'dataentry']) {
    const mayDecide = role !== 'dataentry'
    api.post(`/${role}/product/update`, save(mayDecide))
    api.post(`/${role}/product/imageProposal/update`, save(mayDecide, dropProposals))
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
      if (context.req.query('from') === 'Questionable') product.isQuestionable = false
      dropProposals(product)
    }),
  )

  api.delete(
    '/employee/reportedIssues/delete/:id',
    change(context => dropReports(findProduct(context.req.param('id')))),
  )
}
