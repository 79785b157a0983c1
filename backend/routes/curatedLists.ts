import { describeCuratedList } from '#/backend/descriptions'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

/** The shopping lists that staff put together. */
export const curatedListRoutes = (api: ApiRoutes, state: State) => {
  /** `isActive` leaves out the lists that staff still work on. */
  api.get('/catalog/navigation/taLists', context => {
    const isActiveOnly = context.req.query('isActive') === 'true'
    const lists = state.records.curatedLists.filter(({ isActive }) => isActive || !isActiveOnly)
    const page = takePage(lists, readPage(context, 100))
    return succeed(context, {
      taLists: page.map(list => describeCuratedList(context, list)),
      total: lists.length,
    })
  })
}
