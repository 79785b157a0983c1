import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

interface Props {
  children: ReactNode
  /** Opens outside the app, after `handleClick`. */
  link?: string
  handleClick?: () => void
  containerStyle?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

/** A button at the foot of a screen. */
export function StickyButton(_props: Props) {
  return null
}
