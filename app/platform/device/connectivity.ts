import { addEventListener, useNetInfo } from '@react-native-community/netinfo'

/** What the device knows of its connection; null as long as it has not reported. */
export const useConnectivity = (): { isConnected: boolean | null; isInternetReachable: boolean | null } => {
  const { isConnected, isInternetReachable } = useNetInfo()
  return { isConnected, isInternetReachable }
}

/** All that the device tells of its connection, for diagnostics. */
export const useNetworkReport = () => useNetInfo()

/** Calls the listener whenever there is a connection again after there was none. Gives what stops that. */
export const onReconnected = (listener: () => void) => {
  let wasLost = false
  return addEventListener(({ isConnected, isInternetReachable }) => {
    const isLost = !isConnected || !isInternetReachable
    if (wasLost && !isLost) listener()
    wasLost = isLost
  })
}

/** Resolves once there is a connection again after there was none, and in any case after so many milliseconds. */
const connectionReturned = (patience: number) =>
  new Promise<void>(resolve => {
    const finish = () => {
      stopListening()
      clearTimeout(timer)
      resolve()
    }
    const stopListening = onReconnected(finish)
    const timer = setTimeout(finish, patience)
  })

const FIRST_PAUSE = 10_000
const LONGEST_PAUSE = 5 * 60_000

/** Resolves when it is time to ask again for what the app can't do without, after so many failures in a row. */
export const nextTry = (failures: number) =>
  connectionReturned(Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE))
