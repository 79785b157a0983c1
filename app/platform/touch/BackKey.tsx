import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

export interface BackKeyProps {
  /** Without it, the component that asked for the back key before keeps it. */
  onPress?: () => void
  /** Called by the Escape key in browsers, whose back button is their own. */
  onEscape?: () => void
}

/** Takes the back key of Android for as long as it is mounted. */
export function BackKey({ onPress }: BackKeyProps) {
  const press = useEffectEvent(() => onPress?.())
  const isWanted = onPress !== undefined
  useEffect(() => {
    if (!isWanted) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      press()
      return true
    })
    return () => listener.remove()
  }, [isWanted])
  return null
}
