import { call, put } from 'typed-redux-saga'
import { apiClient, type Method } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { headerGenerator } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { Action } from '#/app/store/buildAction'

interface Outcomes<Reply> {
  success: (reply: Reply) => Action
  failure: (reason: unknown) => Action
}

/** One read that ends in the success or the failure of its family. */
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
