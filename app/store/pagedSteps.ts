/** The page size of a user's product lists. */
export const LIST_REQUEST_SIZE = 30

/** What a request of a page says: its kind, and for a further page its number. */
export interface PageRequest {
  isInitialFetching?: boolean
  isMoreFetching?: boolean
  isRefreshing?: boolean
  /** A first page again, for another search text. */
  isSearching?: boolean
  page?: number
}

interface ProductListPaging {
  page: number
  total: number
  isMoreFetching: boolean
  isFinished: boolean
}

export const mutateProductListPaginationState = (
  state: ProductListPaging,
  { payload }: { payload: { page?: number; total?: number } },
) => {
  const page = payload.page || 0
  state.isMoreFetching = false
  state.total = payload.total as number
  state.isFinished = payload.total !== undefined && LIST_REQUEST_SIZE * (page + 1) >= payload.total
  state.page = page
}
