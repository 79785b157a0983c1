import { call, put } from 'typed-redux-saga'
import type { Action } from '#/app/store/buildAction'
import { apiClient, type Method, Methods, type RequestInit } from './apiClient'
import type { Endpoint } from './endpointSchema'
import { headerBodyGenerator, headerGenerator, headerGeneratorJson, headerRestJson } from './headers'
import { type ServerReply, succeeded } from './replies'

interface Outcomes<Reply> {
  success: (reply: Reply) => Action
  failure: (reason: unknown) => Action
}

/** Sends one GET request, and dispatches its success or failure. */
export function* sagaGetRequest<Reply extends ServerReply>(
  endpoint: Endpoint,
  outcomes: Outcomes<Reply>,
  method?: Method,
) {
  try {
    const reply = yield* call(apiClient.call<Reply>, endpoint, yield* headerGenerator(method))
    yield* put(succeeded(reply) ? outcomes.success(reply) : outcomes.failure(reply))
  } catch (error) {
    yield* put(outcomes.failure(error))
  }
}

const askCatalogue = async <Reply extends ServerReply>(endpoint: Endpoint, init: RequestInit) => {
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
  return yield* call(askCatalogue<Reply>, endpoint, yield* headerGeneratorJson())
}

/** Like `readCatalogue`, for a question that is too long for an address. */
export function* searchCatalogue<Reply extends ServerReply>(endpoint: Endpoint, question: object) {
  return yield* call(askCatalogue<Reply>, endpoint, yield* headerBodyGenerator(JSON.stringify(question)))
}

/** For requests outside the workers. With a body it posts. A refusal is thrown, like any other failure. */
export const callOrThrow = async <Reply extends ServerReply>(endpoint: Endpoint, body?: object) => {
  const init = await headerRestJson(body && Methods.POST)
  const reply = await apiClient.call<Reply>(endpoint, body ? { ...init, body: JSON.stringify(body) } : init)
  if (!succeeded(reply)) throw reply
  return reply
}
