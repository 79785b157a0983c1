import { addEventListener, useNetInfo } from '@react-native-community/netinfo'

/** What the device knows of its connection; null as long as it has not reported. */
export const useConnectivity = (): { isConnected: boolean | null; isInternetReachable: boolean | null } => {
  const { isConnected, isInternetReachable } = useNetInfo()
  return { isConnected, isInternetReachable }
}

/** All that the device tells of its connection, for diagnostics. */
export const useNetworkReport = () => useNetInfo()

/** Resolves once there is a connection again after there was none. */
export const connectionReturned = () =>
  new Promise<void>(resolve => {
    let wasLost = false
    const stopListening = addEventListener(({ isConnected, isInternetReachable }) => {
      if (!isConnected || !isInternetReachable) wasLost = true
      else if (wasLost) {
        stopListening()
        resolve()
      }
    })
  })
