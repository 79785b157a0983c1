import { useIsFocused, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { productSetInitialState, productUpcActions } from '#/features/product/productActions'
import {
  answerFor,
  answerTo,
  toggleNotFoundModal,
  toggleProductPreview,
  toggleProductRequestValidationModal,
} from '#/features/scan/activeProduct'

/** The sheet of a product is gone before the same product can come back. */
const FORGET_DISMISSED_MS = 200

/**
 * Looks codes up, and shows and hides what comes of it: a product in its sheet, the sheet for a missing one, or the
 * word that photos are under review.
 */
export function useScanAnswer() {
  const dispatch = useAppDispatch()
  const { key } = useRoute()
  const isFocused = useIsFocused()
  const answer = useAppSelector(answerFor(key))
  /** Its answer is awaited or in view, so further reads of it mean nothing. */
  const [barcode, setBarcode] = useState('')
  /** A code that was read since stays. */
  const forgetBarcode = () => setBarcode(latest => (latest === barcode ? '' : latest))

  const hasProduct =
    answer.isProductPreviewVisible && answer.status === 'success' && Boolean(answer.product?.id)
  // Found while another screen is in front, it waits for the scanner's return.
  const [isOpen, setIsOpen] = useState(false)
  if (isOpen !== (hasProduct && (isOpen || isFocused))) setIsOpen(!isOpen)

  return {
    product: answer.product,
    isFetching: answer.isFetching,
    isProductPreviewVisible: answer.isProductPreviewVisible,
    isNotFoundModalVisible: answer.isNotFoundModalVisible,
    isProductRequestUnderReview: answer.isProductRequestUnderReview,
    isOpen,
    barcode,
    forgetBarcode,

    lookUp: (code: string) => {
      setBarcode(code)
      dispatch(productUpcActions.request(code))
      dispatch(answerTo(key))
      AccessibilityInfo.announceForAccessibility('Barcode scanned, searching for product')
    },
    hideProduct: () => {
      if (!answer.isProductPreviewVisible) return
      dispatch(toggleProductPreview())
      setTimeout(forgetBarcode, FORGET_DISMISSED_MS)
    },
    hideNotFound: () => {
      if (!answer.isNotFoundModalVisible) return
      dispatch(toggleNotFoundModal(false))
      forgetBarcode()
    },
    hideUnderReview: () => {
      dispatch(toggleProductRequestValidationModal())
      forgetBarcode()
    },
    /** An answer that another scanner keeps under a product page stays there. */
    dropAnswer: () => {
      if (answer.scanner) dispatch(productSetInitialState())
    },
  }
}
export type ScanAnswer = ReturnType<typeof useScanAnswer>
