import { SPOTLIGHT_BRAND_GET, SPOTLIGHT_BRAND_RELATED_PRODUCTS_GET } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import { type PagedState, pagedList } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { ProductSummary } from '#/features/lists/records'
import type { Brand } from './brands'

/** The deal of the day: one brand, its code and its shop. */
export interface SpotlightBrand {
  image: string
  /** Without an id there is no deal. */
  brand: Brand & { links?: { link: string }[] }
  promoDetail: string
  detailPagePromoDetail: string
  promoCode: string
  buttonText: string
  detailPageButtonText: string
  buttonUrl: string
  description: string
  expirationDetail: string
  relatedBrands: Brand[]
  isSpotlightEnabled: boolean
  isPromoNeeded: boolean
}

interface State extends PagedState<ProductSummary, 'relatedProducts'>, SpotlightBrand {
  isFetching: boolean
  totalRelatedProducts: number
}

const pages = pagedList<ProductSummary, 'relatedProducts'>({ pageSize: 12, items: 'relatedProducts' })

const initialState: State = {
  ...pages.initialState,
  image: '',
  brand: { id: '', originalId: '', name: '', links: [] },
  promoDetail: '',
  detailPagePromoDetail: '',
  promoCode: '',
  buttonText: '',
  detailPageButtonText: '',
  buttonUrl: '',
  description: '',
  expirationDetail: '',
  relatedBrands: [],
  isSpotlightEnabled: false,
  isPromoNeeded: false,
  isFetching: false,
  totalRelatedProducts: 0,
}

export const getSpotlightBrandActions = familyActions<
  { showRelatedBrands?: boolean } | undefined,
  { spotlightBrand?: Partial<SpotlightBrand> }
>(SPOTLIGHT_BRAND_GET)
export const getRelatedProducts = familyActions<PageRequest, PageRequest & { products?: ProductSummary[] }>(
  SPOTLIGHT_BRAND_RELATED_PRODUCTS_GET,
)

export const spotlightBrand = emptySlice(initialState)
