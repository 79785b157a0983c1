import { getAnalytics, logEvent as send } from '@react-native-firebase/analytics'

export type EventParams = Record<string, unknown>

/** Dates would arrive empty on the native side: they go as text. */
const toPlain = (params: EventParams): EventParams => JSON.parse(JSON.stringify(params))

/** Sent without waiting. An event that cannot be sent is dropped: no action of the app depends on it. */
export const logEvent = (name: string, params: EventParams = {}): void => {
  try {
    send(getAnalytics(), name, toPlain(params))
  } catch {}
}
