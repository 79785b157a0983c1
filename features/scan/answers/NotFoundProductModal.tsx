import type { SharedValue } from 'react-native-reanimated'

interface Props {
  isVisible: boolean
  handleUploadPhoto: () => void
  /** After the sheet has closed, whatever closed it. */
  onClose: () => void
  animatedCallback: SharedValue<number>
}

/** Tells that the catalogue lacks a product, and asks for photos of it. */
export function NotFoundProductModal(_props: Props) {
  return null
}
