import type { ImageStyle, StyleProp } from 'react-native'
import { approvalLook, getApprovalImage } from '#/app/approval'
import { Image } from './Image'

interface Props {
  status?: string | null
  style?: StyleProp<ImageStyle>
}

/** The badge of a product's or an ingredient's status, which screen readers name. */
export function ApprovalBadge({ status, style }: Props) {
  const { name, shortName } = approvalLook(status)
  return (
    <Image
      source={getApprovalImage(status)}
      accessibilityLabel={name ?? shortName}
      contentFit="contain"
      style={style}
    />
  )
}
