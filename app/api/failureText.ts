import { firstMessage, GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'

const NO_CONNECTION = 'No connection. Please try again.'

/**
 * How `fetch` begins to tell that it reached nobody: in Chromium, in Safari, in Firefox, in React Native, and in
 * Expo, which goes on in the phone's own language.
 */
const lostConnection = /^(Failed to fetch|Load failed|NetworkError|Network request|fetch failed)/

/** What was raised, in words for people; none when it has none. */
export const errorText = ({ message = '' }: { message?: string }) =>
  lostConnection.test(message) ? NO_CONNECTION : message

const isReply = (failure: object): failure is ServerReply => 'messages' in failure

/** What to tell of a refused reply, of a failed call, or of a call that handed over nothing. */
export const failureText = (failure?: unknown): string => {
  if (typeof failure !== 'object' || failure === null) return GENERAL_FAILURE
  return (isReply(failure) ? firstMessage(failure) : errorText(failure)) || GENERAL_FAILURE
}
