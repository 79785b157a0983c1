import { apiClient, type Method, Methods } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { authHeader, contentType } from '#/app/api/headers'
import { accepted, type ServerReply } from '#/app/api/replies'
import { currentSession } from '#/app/api/tokenPair'
import type { Id } from '#/app/ids'
import { type Failure, tellError } from './failures'

export interface Write {
  endpoint: Endpoint
  /** Added to the end of the path. */
  id?: Id
  /** What is posted. It is built here, because a photo that can't be read is a failed save. */
  form?: () => Promise<FormData>
  /** What is posted in place of a form. */
  json?: object
  /** Unless given, it is POST with a form or JSON, and GET without. */
  method?: Method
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
  form,
  json,
  method,
  judge = accepted,
  onDone,
  onFailure,
  tell = tellError,
}: Write) => {
  const session = currentSession()
  const send = async () => {
    const body = json ? JSON.stringify(json) : await form?.()
    const headers = { ...(await authHeader()), ...(json && contentType()) }
    // Reading photos takes time. What one user decided must not go out in the name of the next.
    if (session !== currentSession()) throw undefined
    const target = id === undefined ? endpoint : endpoint.withId(encodeURIComponent(id))
    return apiClient.call<ServerReply>(target, {
      method: method ?? (body ? Methods.POST : Methods.GET),
      headers,
      body,
    })
  }

  const { answer, isRejected } = await send().then(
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
