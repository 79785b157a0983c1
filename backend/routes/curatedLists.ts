import type { Context } from 'hono'
import { pictureOrigin, summarize } from '#/backend/products'
import type { CuratedList } from '#/backend/records/types'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

/** The shopping lists that staff put together. */
export const curatedListRoutes = (api: ApiRoutes, state: State) => {
  const describe = (context: Context, list: CuratedList) => ({
    id: list.id,
    name: list.name,
    image: `${pictureOrigin(context)}/images/lists/${list.id}.png`,
    isActive: list.isActive,
    instacartListLink: list.orderLink,
    isInstacartLinkActive: list.isOrderLinkActive,
    products: summarize(
      context,
      state.records.products.filter(({ id }) => list.productIds.includes(id)),
    ),
  })

  /** `isActive` leaves out the lists that staff still work on. */
  api.get('/catalog/navigation/taLists', context => {
    const isActiveOnly = context.req.query('isActive') === 'true'
    const lists = state.records.curatedLists.filter(({ isActive }) => isActive || !isActiveOnly)
    const page = takePage(lists, readPage(context, 100))
    return succeed(context, { taLists: page.map(list => describe(context, list)), total: lists.length })
  })
}
