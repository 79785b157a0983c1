import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'

interface Props {
  productId: string
  /** The host opens the sheet with `present()`. */
  productFavoritesModalRef: RefObject<BottomSheetModal | null>
}

/** Puts a product into the user's lists. */
export const ProductFavoritesModal = (_props: Props) => null
