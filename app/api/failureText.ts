import { firstMessage, GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'

const isReply = (failure: object): failure is ServerReply => 'messages' in failure

/** What to tell of a refused reply, of a failed call, or of a call that handed over nothing. */
export const failureText = (failure?: unknown): string => {
  if (typeof failure !== 'object' || failure === null) return GENERAL_FAILURE
  const text = isReply(failure) ? firstMessage(failure) : (failure as { message?: string }).message
  return text || GENERAL_FAILURE
}
