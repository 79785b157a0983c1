import type { TouchableOpacityProps } from 'react-native'

export interface HitSlopProps {
  size: TouchableOpacityProps['hitSlop']
}

/** Phones widen the touch area of a button by themselves. */
export const HitSlop = (_props: HitSlopProps) => null
