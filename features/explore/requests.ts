import { call, select } from 'typed-redux-saga'
import { apiClient, type RequestInit } from '#/app/api/apiClient'
import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import { headerBodyGenerator, headerGeneratorJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { rootSelectors } from '#/app/store/selectors'

const send = async <Reply extends ServerReply>(endpoint: Endpoint, init: RequestInit) => {
  const reply = await apiClient.call<Reply>(endpoint, init).catch(refused => {
    // An answer that says "success" counts, whatever HTTP status it came with.
    if (succeeded(refused)) return refused as Reply
    throw refused
  })
  if (!succeeded(reply)) throw reply
  return reply
}

/** Asks the catalogue for something. A refusal is thrown, like any other failure. */
export function* readCatalogue<Reply extends ServerReply>(endpoint: Endpoint) {
  return yield* call(send<Reply>, endpoint, yield* headerGeneratorJson())
}

/** The same for a question that is too long for an address. */
export function* searchCatalogue<Reply extends ServerReply>(endpoint: Endpoint, question: object) {
  return yield* call(send<Reply>, endpoint, yield* headerBodyGenerator(JSON.stringify(question)))
}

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
  return yield* searchCatalogue<Reply>(endpointSchema[role][name], order)
}
