import type { TextStyle } from 'react-native'
import { approvalLook } from '#/app/approval'

/** Keeps white text legible where the colour of a status is pale. */
export const nameShadow = (approvalStatus: string): TextStyle | undefined => {
  const { shadowColor } = approvalLook(approvalStatus)
  return shadowColor
    ? { textShadowColor: shadowColor, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 3 }
    : undefined
}
