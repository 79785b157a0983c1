import type { Context } from 'hono'
import { arrange } from '#/backend/arrange'
import {
  change,
  demandById,
  readFlag,
  readLink,
  readName,
  readPicture,
  readText,
  update,
} from '#/backend/changes'
import { describePromotion } from '#/backend/descriptions'
import { createPromotion } from '#/backend/records/marketing'
import type { Promotion } from '#/backend/records/types'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

/** The offers of partners, and what staff do with them. */
export const promotionRoutes = (api: ApiRoutes, state: State) => {
  const reply = (context: Context, promotions: Promotion[]) =>
    succeed(context, { promotions: promotions.map(promotion => describePromotion(context, promotion)) })

  /** Shoppers see those that are switched on, staff ask for all. */
  api.get('/catalog/navigation/promotions', context => {
    const isAll = context.req.query('all') === 'true'
    const promotions = state.records.promotions.filter(({ isEnabled }) => isEnabled || isAll)
    return reply(context, takePage(promotions, readPage(context, 100)))
  })

  const findPromotion = (id: unknown) => demandById(state.records.promotions, id, 'Promotion not found')

  /** Changes the record that `find` gives, or makes a new one without it. */
  const save = (find?: (id: unknown) => Promotion) =>
    change(async context => {
      const { records } = state
      const form = await readForm(context)
      const known = find?.(form.get('id'))
      const changes = {
        name: readName(form, !known),
        isEnabled: readFlag(form, 'isEnabled'),
        description: readText(form, 'description'),
        picture: readPicture(records, form, 'image'),
        background: readPicture(records, form, 'backgroundImage'),
        link: readLink(form, 'link'),
        promoCode: readText(form, 'promoCode'),
        buttonText: readText(form, 'buttonText'),
        isPromoNeeded: readFlag(form, 'isPromoNeeded'),
        sponsorshipInfo: readText(form, 'sponsorshipInfo'),
        isSavorinePromo: readFlag(form, 'isSavorinePromo'),
      }
      const blank = { picture: '', background: '', link: '', buttonText: '' }
      const promotion = update(known ?? createPromotion(records.nextId(), blank), changes)
      if (!known) records.promotions.push(promotion)
    })

  for (const role of ['admin', 'promoteddataentry']) {
    api.post(`/${role}/promotion/priority`, async context => {
      const { promotions: ids } = await readJson(context, { promotions: [''] })
      state.records.promotions = arrange(state.records.promotions, ids)
      return reply(context, state.records.promotions)
    })
    api.post(`/${role}/promotion/create`, save())
    api.post(`/${role}/promotion/update`, save(findPromotion))
    api.delete(
      `/${role}/promotion/delete/:id`,
      change(context => {
        const deleted = findPromotion(context.req.param('id'))
        state.records.promotions = state.records.promotions.filter(promotion => promotion !== deleted)
      }),
    )
  }
}
