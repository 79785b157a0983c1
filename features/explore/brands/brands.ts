import type { TovinStatusReview } from '#/app/statuses'
import { BRANDS_GET } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import type { Id, ProductSummary } from '#/features/lists/records'

export interface Brand {
  id: Id
  /** The id in the catalogue, which search answers carry beside their own. */
  originalId?: Id
  name: string
  image?: string
  description?: string
  approvalStatus?: TovinStatusReview
  isPriority?: boolean
  priorityTags?: string[]
  isFeatured?: boolean
  isFeaturedEnabled?: boolean
  relatedBrands?: Brand[]
}

interface State {
  previewList: { brands: Brand[]; isFetching: boolean }
  brands: Brand[]
  activeBrand: { products: ProductSummary[]; isFetching?: boolean }
  products?: ProductSummary[]
  isFetching: boolean
  isBrandModalVisible: boolean
  error: unknown
}

const initialState: State = {
  previewList: { brands: [], isFetching: false },
  brands: [],
  activeBrand: { products: [] },
  isFetching: false,
  isBrandModalVisible: false,
  error: {},
}

export const getBrandsActions = familyActions<
  { size?: number; isFeatured?: boolean } | undefined,
  { brands?: Brand[] }
>(BRANDS_GET)

export const brands = emptySlice(initialState)
