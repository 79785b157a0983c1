import { firstMessage, GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'

const NO_CONNECTION = 'No connection. Please try again.'

/**
 * The first words of `fetch` when it reached nobody: in Chromium, in Safari, in Firefox, in React Native, and
 * in Expo, which goes on in the phone's own language.
 */
const lostConnection = /^(Failed to fetch|Load failed|NetworkError|Network request|fetch failed)/

/** The message of an error, in words for people. Empty if it has none. */
export const errorText = ({ message = '' }: { message?: string }) =>
  lostConnection.test(message) ? NO_CONNECTION : message

const isReply = (failure: object): failure is ServerReply => 'messages' in failure

/** The text that people see for a refused reply, a failed call, or a failure without any details. */
export const failureText = (failure?: unknown): string => {
  if (typeof failure !== 'object' || failure === null) return GENERAL_FAILURE
  return (isReply(failure) ? firstMessage(failure) : errorText(failure)) || GENERAL_FAILURE
}
