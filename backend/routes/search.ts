import { TovinStatusReview } from '#/app/statuses'
import { arrange } from '#/backend/arrange'
import { findByText, listSellable, summarize } from '#/backend/products'
import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

/** The search through the whole catalogue, which also lists what the maker's own shop sells. */
export const searchRoutes = (api: ApiRoutes, state: State) => {
  api.post('/catalog/search', async context => {
    const { records } = state
    const sample = { type: '', term: '', from: 0, size: 10, approvedOnly: false }
    const { type, term, from, size, approvedOnly } = await readJson(context, sample)

    const findAll = () => findByText(records, records.products, term)
    const kinds: Record<string, () => typeof records.products> = {
      productsWithAggregations: findAll,
      productWithBrand: findAll,
      prioritySellable: () => listSellable(records),
      sellable: () => records.products.filter(({ shopLink }) => shopLink),
    }
    const find = kinds[type]
    if (!find) return refuse(context, 'Unknown kind of search')
    const found = find().filter(
      ({ approvalStatus }) => !approvedOnly || approvalStatus === TovinStatusReview.isApproved,
    )
    const results = summarize(context, records, found.slice(from, from + size))
    return succeed(context, { results, total: found.length })
  })

  for (const role of ['admin', 'promoteddataentry'])
    api.post(`/${role}/product/sellable/priority`, async context => {
      const { records } = state
      const { products: ids } = await readJson(context, { products: [''] })
      const sorted = arrange(listSellable(records), ids)
      records.sellableIds = sorted.map(({ id }) => id)
      const products = summarize(context, records, sorted.slice(0, ids.length))
      return succeed(context, { products, total: sorted.length })
    })
}
