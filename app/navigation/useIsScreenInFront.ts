import { NavigationContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'

/** Whether the screen around a component is in front. What belongs to no screen always is. */
export const useIsScreenInFront = () => {
  const navigation = use(NavigationContext)
  const subscribe = (listener: () => void) => {
    const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, listener))
    return () => {
      for (const stop of stops) stop?.()
    }
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
