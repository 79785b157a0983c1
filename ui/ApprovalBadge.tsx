import type { ImageStyle, StyleProp } from 'react-native'
import { badgeLook } from '#/app/approval'
import { Image } from './Image'

interface Props {
  status?: string | null
  /** An ingredient is approved, and not "Tovin Approved". */
  isIngredient?: boolean
  style?: StyleProp<ImageStyle>
}

/** The badge of a product's or an ingredient's status, which screen readers name. */
export function ApprovalBadge({ status, isIngredient = false, style }: Props) {
  const { badge, name, shortName } = badgeLook(status)
  return (
    <Image
      source={badge}
      accessibilityLabel={isIngredient ? shortName : name}
      contentFit="contain"
      style={style}
    />
  )
}
