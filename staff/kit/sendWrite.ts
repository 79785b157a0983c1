import { apiClient, type RequestOptions } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { accepted, type ServerReply } from '#/app/api/replies'
import { currentSession } from '#/app/api/tokenPair'
import type { Id } from '#/app/ids'
import { type Failure, tellError } from './failures'

export interface Write extends Pick<RequestOptions, 'method' | 'json' | 'form'> {
  endpoint: Endpoint
  /** Added to the end of the path. */
  id?: Id
  /** For the few requests that send nothing, and name JSON as their content type all the same. */
  namesJson?: boolean
  /** Whether the server has done it. */
  judge?: (reply?: ServerReply) => boolean
  /** Called with the answer once the server has done it. */
  onDone?(reply?: ServerReply): void
  /** Called if it has not. */
  onFailure?(failure: Failure): void
  /** Shows a failure. */
  tell?: (failure: Failure) => void
}

/**
 * Sends what staff decided and gives whether the server has done it. If not, an alert says why, also after the editor
 * was left, but to nobody who has signed in since.
 */
export const sendWrite = async ({
  endpoint,
  id,
  namesJson = false,
  judge = accepted,
  onDone,
  onFailure,
  tell = tellError,
  ...content
}: Write) => {
  const session = currentSession()
  const target = id === undefined ? endpoint : endpoint.withId(encodeURIComponent(id))
  const { answer, isRejected } = await apiClient
    .call<ServerReply>(target, { ...content, omitsContentType: !content.json && !namesJson })
    .then(
      reply => ({ answer: reply, isRejected: false }),
      refusal => ({ answer: refusal, isRejected: true }),
    )
  const isDone = !isRejected && judge(answer)
  if (isDone) onDone?.(answer)
  else if (session === currentSession()) {
    tell({ answer, isRejected })
    onFailure?.({ answer, isRejected })
  }
  return isDone
}
