import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { useConnectivity } from '#/app/platform/connectivity'

/**
 * Loads what a screen lacks each time the screen or the app comes to the front, and when the connection
 * returns. What is on its way is not missing.
 */
export const useLoadWhileMissing = (isMissing: boolean, load: () => void) => {
  const isFocused = useIsFocused()
  const { isInternetReachable } = useConnectivity()

  const loadIfMissing = useEffectEvent(() => {
    if (isMissing && isFocused) load()
  })
  useEffect(() => {
    if (isFocused && isInternetReachable !== false) loadIfMissing()
  }, [isFocused, isInternetReachable])
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => state === 'active' && loadIfMissing())
    return () => listener.remove()
  }, [])
}
