import { MAX_REQUEST_ATTEMPT } from '#/app/constants'

/** The page size of a user's product lists. */
export const LIST_REQUEST_SIZE = 30

interface PagingFlags {
  isInitialFetching: boolean
  isMoreFetching: boolean
  isRefreshing: boolean
}

export interface PaginatedListState<Item> extends PagingFlags {
  products: Item[]
  page: number
  total: number
  isFinished: boolean
  error: unknown
  errorCounter: number
}

/** What a request of a page says: its kind, and for a further page its number. */
export interface PageRequest extends Partial<PagingFlags> {
  /** A first page again, for another search text. */
  isSearching?: boolean
  page?: number
}

export interface PageAnswer<Item> extends PageRequest {
  products?: Item[]
  total?: number
}

interface With<Payload> {
  payload: Payload
}

const endLoading = (state: PagingFlags) => {
  state.isInitialFetching = false
  state.isRefreshing = false
  state.isMoreFetching = false
}

/**
 * A first load leaves the list as it is and hands back a fresh record, which the slice may take.
 * Any other request writes its fields into the list.
 */
export const mutatePaginationStateRequest = <State extends object>(
  state: State & { page: number },
  { payload }: With<PageRequest>,
  initialState: State,
): State | undefined => {
  if (payload.isInitialFetching) return { ...initialState, ...payload, isInitialFetching: true }
  Object.assign(state, payload)
  if (payload.isRefreshing) state.page = 0
  return undefined
}

const takeAnswer = <Item>(
  state: PaginatedListState<Item>,
  { page = 0, total }: PageAnswer<Item>,
  pageSize: number,
) => {
  endLoading(state)
  state.page = page
  state.isFinished = total !== undefined && pageSize * (page + 1) >= total
  state.total = total as number
  state.error = {}
  state.errorCounter = 0
}

export const mutatePaginationStateInitialOrRefreshingSuccess = <Item>(
  state: PaginatedListState<Item>,
  { payload }: With<PageAnswer<Item>>,
  pageSize: number,
) => {
  takeAnswer(state, payload, pageSize)
  state.products = payload.products as Item[]
}

export const mutatePaginationStateMoreSuccess = <Item>(
  state: PaginatedListState<Item>,
  { payload }: With<PageAnswer<Item>>,
  pageSize: number,
) => {
  takeAnswer(state, payload, pageSize)
  state.products = [...(state.products ?? []), ...(payload.products ?? [])]
}

export const mutatePaginationStateFailure = (
  state: Omit<PaginatedListState<unknown>, 'products'>,
  { payload }: With<unknown>,
) => {
  state.error = payload
  endLoading(state)
  state.errorCounter = (state.errorCounter ?? 0) + 1
  state.isFinished = state.errorCounter >= MAX_REQUEST_ATTEMPT
}

export interface StoreSearchState<Aisles> {
  categories: Aisles
  isInitialFetching?: boolean
  isRefreshing: boolean
  isFinished: boolean
  error: unknown
}

export const mutateStoreSearchStateRequest = (state: object, { payload }: With<object>) => {
  Object.assign(state, payload)
}

export const mutateStoreSearchStateSuccess = <Aisles>(
  state: StoreSearchState<Aisles>,
  { payload }: With<{ categories: Aisles }>,
) => {
  state.isInitialFetching = false
  state.isRefreshing = false
  state.isFinished = true
  state.categories = payload.categories
  state.error = {}
}

export const mutateStoreSearchStateFailure = (
  state: Omit<StoreSearchState<unknown>, 'categories'>,
  { payload }: With<unknown>,
) => {
  state.error = payload
  state.isInitialFetching = false
  state.isRefreshing = false
}

interface ProductListPaging {
  page: number
  total: number
  isMoreFetching: boolean
  isFinished: boolean
}

export const mutateProductListPaginationState = (
  state: ProductListPaging,
  { payload }: With<{ page?: number; total?: number }>,
) => {
  const page = payload.page || 0
  state.isMoreFetching = false
  state.total = payload.total as number
  state.isFinished = payload.total !== undefined && LIST_REQUEST_SIZE * (page + 1) >= payload.total
  state.page = page
}
