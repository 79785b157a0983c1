import type { Context } from 'hono'
import { arrange } from '#/backend/arrange'
import { describePromotion } from '#/backend/descriptions'
import type { Promotion } from '#/backend/records/types'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

/** The offers of partners. */
export const promotionRoutes = (api: ApiRoutes, state: State) => {
  const reply = (context: Context, promotions: Promotion[]) =>
    succeed(context, { promotions: promotions.map(promotion => describePromotion(context, promotion)) })

  /** Shoppers see those that are switched on, staff ask for all. */
  api.get('/catalog/navigation/promotions', context => {
    const isAll = context.req.query('all') === 'true'
    const promotions = state.records.promotions.filter(({ isEnabled }) => isEnabled || isAll)
    return reply(context, takePage(promotions, readPage(context, 100)))
  })

  for (const role of ['admin', 'promoteddataentry'])
    api.post(`/${role}/promotion/priority`, async context => {
      const { promotions: ids } = await readJson(context, { promotions: [''] })
      state.records.promotions = arrange(state.records.promotions, ids)
      return reply(context, state.records.promotions)
    })
}
