import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { toggleNotFoundModal } from '#/features/scan/activeProduct'
import { categoriesForSubmitPhotosRequest } from '#/features/scan/categoriesForSubmitPhotos'
import type { ScanRoutes, SubmissionRoutes } from '#/features/scan/routes'
import type { GeoPermissions } from '#/features/scan/submission/useGeoLocation'
import type { ScanAnswer } from './useScanAnswer'

/** How long the sheet for a missing product takes to close before a dialog may show. */
const SHEET_CLOSES_MS = 1000

/** Opens the camera for photos of a product, if people may send them, and thanks for them afterwards. */
export function usePhotoSubmission(answer: ScanAnswer, geoPermissions: GeoPermissions) {
  const navigation = useAppNavigation<'ScanScreen'>()
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<ScanRoutes, 'ScanScreen'>>()
  const [refusal, setRefusal] = useState<GeoPermissions>('allowed')

  /** Photos are taken in the Scan tab, over the scanner there. */
  const takePhotos = (product: Pick<SubmissionRoutes['SubmitPhoto'], 'source' | 'hasCategory'>) =>
    navigation.navigate('Scan', {
      screen: 'SubmitPhoto',
      initial: false,
      params: { ...product, barcode: answer.barcode, onSuccessSubmitPhoto: answer.hideProduct },
    })

  return {
    geoPermissions,
    isGeoDeniedModal: refusal === 'invalid',
    isNoAccessCameraModal: refusal === 'denied',
    closeGeoModal: () => setRefusal('allowed'),

    /** Asks for photos of a product that the catalogue lacks. */
    handleUploadPhoto: () => {
      dispatch(toggleNotFoundModal(false))
      dispatch(categoriesForSubmitPhotosRequest())
      if (geoPermissions === 'allowed') takePhotos({ source: 'not-found' })
      else setTimeout(() => setRefusal(geoPermissions), SHEET_CLOSES_MS)
    },
    /** Asks for photos of a product that has no recent ones. */
    handleSubmitPhoto: () => {
      const hasCategory = Boolean(answer.product?.categories?.[0]?.name)
      if (geoPermissions === 'allowed') takePhotos({ source: 'product', hasCategory })
      else setRefusal(geoPermissions)
    },

    isThanksModalVisible: params?.isModalVisible === true,
    imagePackageUrl: params?.imagePackageUrl,
    imageIngredientUrl: params?.imageIngredientUrl,
    /** Keeps the photos, which still show while their sheet closes. */
    handleCloseThanksModal: () => navigation.setParams({ isModalVisible: false }),
  }
}
