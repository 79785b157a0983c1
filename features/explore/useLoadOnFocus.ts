import { useIsFocused } from '@react-navigation/native'
import { useEffectEvent, useLayoutEffect, useRef } from 'react'

/**
 * Loads what a screen shows when it opens, and again when it comes back to the front and finds it missing:
 * the state holds only one store and one category, and another tab may have opened the next one.
 */
export const useLoadOnFocus = (isMissing: boolean, load: () => void) => {
  const isFocused = useIsFocused()
  const hasLoaded = useRef(false)
  const show = useEffectEvent(() => {
    if (isMissing || !hasLoaded.current) load()
    hasLoaded.current = true
  })
  // Before anything is drawn, or the page would look empty for a moment.
  useLayoutEffect(() => {
    if (isFocused) show()
  }, [isFocused])
}
