import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'

export interface BackKeyProps {
  /** Without it, whoever asked for the back key before keeps it. */
  onPress?: () => void
  /** Escape of a browser's keyboard, whose back key is the browser's own. */
  onEscape?: () => void
}

/** For as long as it is there, the back key of Android belongs to it. */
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
