import { useIsFocused } from '@react-navigation/native'
import { nanoid } from '@reduxjs/toolkit'
import { useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useStore } from 'react-redux'
import { isSameId } from '#/app/ids'
import type { RootState } from '#/app/store/rootState'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { productSetInitialState, productUpcActions } from '#/features/product/productActions'
import {
  answerFor,
  answerTo,
  toggleNotFoundModal,
  toggleProductPreview,
  toggleProductRequestValidationModal,
} from '#/features/scan/activeProduct'

/**
 * Looks codes up, and shows and hides the answer: a product in its sheet, the sheet for a missing one, or the
 * note that photos are under review.
 */
export function useScanAnswer() {
  const dispatch = useAppDispatch()
  const store = useStore<RootState>()
  const isFocused = useIsFocused()
  // "Try again" after an error makes another scanner, which does not show the product that caused it.
  const [scanner] = useState(() => nanoid())
  const answer = useAppSelector(answerFor(scanner))
  /** The code whose answer is awaited or in view. Further reads of it are ignored. */
  const [barcode, setBarcode] = useState('')
  /** Forgets the code, unless another one was read since. */
  const forgetBarcode = () => setBarcode(latest => (latest === barcode ? '' : latest))

  const hasProduct =
    answer.isProductPreviewVisible && answer.status === 'success' && Boolean(answer.product?.id)
  // A product found while another screen is in front waits for the scanner's return.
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
      dispatch(answerTo(scanner))
      AccessibilityInfo.announceForAccessibility('Barcode scanned, searching for product')
    },
    /** Hides the product that shows now, and no other: its photos may arrive when the next one has come. */
    hideProduct: () => {
      const latest = answerFor(scanner)(store.getState())
      const isLatest = isSameId(latest.product?.id, answer.product?.id)
      if (!answer.isProductPreviewVisible || !latest.isProductPreviewVisible || !isLatest) return
      dispatch(toggleProductPreview())
      forgetBarcode()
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
    /** Drops the answer, but not that of another scanner, which may lie under a product page. */
    dropAnswer: () => {
      if (answer.scanner) dispatch(productSetInitialState())
    },
  }
}
export type ScanAnswer = ReturnType<typeof useScanAnswer>
