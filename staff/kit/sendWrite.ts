import { apiClient, type Method, Methods } from '#/app/api/apiClient'
import type { Endpoint } from '#/app/api/endpointSchema'
import { authHeader, contentType } from '#/app/api/headers'
import { accepted, firstMessage, GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'
import { currentSession } from '#/app/api/tokenPair'
import type { Id } from '#/app/ids'
import { showAlert } from '#/app/platform/alert'

type Answer = ServerReply & { error?: unknown }

interface Write {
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
  /** Whether a failure stays hidden. */
  isSilent?: boolean
  /** Shows a failure. */
  tell?: (answer?: Answer) => void
}

const tellAnswer = (answer?: Answer) => showAlert('Error', JSON.stringify(answer))

/** Shows the reason alone, where the server gives one. */
export const tellReason = (answer?: Answer) => {
  const reason = answer?.error || firstMessage(answer)
  showAlert(GENERAL_FAILURE, reason ? String(reason) : undefined)
}

/** Shows all reasons as they came. */
export const tellMessages = (answer?: Answer) =>
  showAlert('Error', answer?.messages && JSON.stringify(answer.messages))

/**
 * Sends what staff decided about a product and gives whether the server has done it. If not, an alert shows the
 * answer as it came, also after the editor was left, but to nobody who has signed in since.
 */
export const sendWrite = async ({
  endpoint,
  id,
  form,
  json,
  method,
  judge = accepted,
  onDone,
  isSilent,
  tell = tellAnswer,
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

  const answer = await send().then(
    reply => ({ reply, isDone: judge(reply) }),
    (reply?: Answer) => ({ reply, isDone: false }),
  )
  if (answer.isDone) onDone?.(answer.reply)
  else if (!isSilent && session === currentSession()) tell(answer.reply)
  return answer.isDone
}
