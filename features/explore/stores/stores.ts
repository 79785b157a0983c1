import { STORES_DETAILS_GET, STORES_GET, STORES_PRODUCTS_GET } from '#/app/store/actionTypes'
import { familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import type { RootState } from '#/app/store/rootReducer'
import type { Id, ProductSummary } from '#/features/lists/records'
import type { VideoLink } from './videoLinks'

/** Products of this shop come from other lists than everybody's, sorted by how often they are scanned. */
export const IGNORED_STORED_ID = '100001'

export interface Store {
  id: Id
  name: string
  image?: string
  /** Rank among somebody's favourite stores, lowest first. */
  priority?: number
  links?: VideoLink[]
}

/** A part of a store, with the departments in it. */
export interface Aisle {
  id: Id
  name: string
  image?: string
}

export interface StoreProduct extends ProductSummary {
  smallImage?: string | null
}

/** The store whose page is open. A request for another one empties it. */
interface ActiveStore {
  id?: Id
  store?: Store
  products: StoreProduct[]
  allProducts: StoreProduct[]
  total: number
  isFetching: boolean
  isFetchingDetails: boolean
  error: unknown
}

interface StoresState {
  previewList: { stores: Store[]; isFetching: boolean }
  stores: Store[]
  isFetching: boolean
  error: unknown
  activeStore: ActiveStore
}

const noStore: ActiveStore = {
  products: [],
  allProducts: [],
  total: 0,
  isFetching: false,
  isFetchingDetails: false,
  error: null,
}

const initialState: StoresState = {
  previewList: { stores: [], isFetching: false },
  stores: [],
  isFetching: false,
  error: {},
  activeStore: noStore,
}

interface AislesState {
  /** Names of aisles with the departments in them. */
  categories: Record<string, Aisle[]>
  /** Whose aisles these are. */
  storeNames?: string[]
  isInitialFetching?: boolean
  isRefreshing: boolean
  isFinished: boolean
  total: number
  error: unknown
}

const noAisles: AislesState = { categories: {}, isRefreshing: false, isFinished: false, total: 0, error: {} }

export const getStoresActions = familyActions<{ size?: number } | undefined, { stores?: Store[] }>(STORES_GET)
export const getStoreDetailsActions = familyActions<{ id: Id }, { store?: Store }>(STORES_DETAILS_GET)
export const getStoreProductsActions = familyActions<
  { id: Id; size?: number },
  { products?: StoreProduct[]; total?: number }
>(STORES_PRODUCTS_GET)

export const stores = emptySlice(initialState)
export const activeStoreCategories = emptySlice(noAisles)

/** What the state holds of a store, and nothing of another one. */
export const activeStoreOf =
  (_id: Id) =>
  (state: RootState): ActiveStore =>
    state.stores.activeStore

export const aislesOf =
  (_storeName: string) =>
  (state: RootState): AislesState =>
    state.activeStoreCategories
