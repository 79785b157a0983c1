import { SELLABLE_PRODUCTS_GET } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import { type PagedState, pagedList } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { ProductSummary } from '#/features/lists/records'

interface State extends PagedState<ProductSummary> {
  searchText: string
  latestSearchValue: string
  isProductPreviewModalVisible: boolean
}

const pages = pagedList<ProductSummary>({ pageSize: 8 })

const initialState: State = {
  ...pages.initialState,
  searchText: '',
  latestSearchValue: '',
  isProductPreviewModalVisible: false,
}

interface ProductsRequest extends PageRequest {
  searchText?: string
  sortType?: string
  size?: number
}

export const getSellableProductsActions = familyActions<
  ProductsRequest,
  ProductsRequest & { isAppInitialFetching?: boolean; products?: ProductSummary[]; total?: number }
>(SELLABLE_PRODUCTS_GET)

export const sellableProducts = emptySlice(initialState)
