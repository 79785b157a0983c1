import type BottomSheet from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { GeoPermissions } from '#/features/scan/submission/useGeoLocation'

interface Props {
  product: CatalogProduct
  bottomSheetRef: RefObject<BottomSheet | null>
  /** The sheet's top edge, in points below that of the screen. The sheet keeps it up to date. */
  animatedCallback: SharedValue<number>
  /** The sheet rests: 0 above the lower part of the camera's picture, 1 over the whole of it, -1 closed. */
  onSettle: (index: number) => void
  onClose: () => void
  submitPhoto: () => void
  openFavoritesAuthModal: () => void
  /** Whether photos can be sent from where the phone is. */
  geoPermissions: GeoPermissions
}

/** The product that was found, in a sheet over the running camera. */
export function BottomFloatView(_props: Props) {
  return null
}
