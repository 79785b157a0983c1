import { call, select } from 'typed-redux-saga'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'

/** The items in the order that staff gave to them. Any others follow as they were. */
export const inOrder = <Item extends { id: Id }>(items: Item[], ids: Id[]) => {
  const places = new Map(ids.map((id, place) => [String(id), place]))
  const placeOf = ({ id }: Item) => places.get(String(id)) ?? ids.length
  return [...items].sort((one, other) => placeOf(one) - placeOf(other))
}

/** Saves the order that staff gave to some of the catalogue, at the address for their role. */
export function* saveOrder<Reply extends ServerReply>(
  name: 'brand/featured/priority' | 'promotion/priority' | 'product/sellable/priority',
  order: object,
) {
  const role = (yield* select(rootSelectors.getIsAdmin)) ? 'admin' : 'promoteddataentry'
  return yield* call(() => askServer<Reply>(endpointSchema[role][name], { json: order }))
}
