import { createAction } from '@reduxjs/toolkit'
import { emptySlice } from '#/app/store/emptySlice'
import type { Id } from '#/features/lists/records'

/** An offer of a partner. */
export interface Promotion {
  id: Id
  name: string
  description?: string
  image?: string
  backgroundImage?: string
  link?: string
  buttonText?: string
  promoCode?: string
  /** Only the text "true" shows the code. */
  isPromoNeeded?: string
  sponsorshipInfo?: string
  isEnabled?: boolean
  /** Of the maker's own brand. */
  isSavorinePromo?: boolean
}

interface State {
  isPromotionModalVisible: boolean
  promotions: Promotion[]
  isFetching: boolean
}

const initialState: State = { isPromotionModalVisible: false, promotions: [], isFetching: false }

export const promotionsRequest = createAction<{ all?: boolean } | undefined>('promotions/promotionsRequest')

export const promotions = emptySlice(initialState)
