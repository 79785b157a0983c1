import { CATEGORIES_GET, CATEGORIES_PRODUCT_GET } from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import { emptySlice } from '#/app/store/emptySlice'
import type { RootState } from '#/app/store/rootReducer'
import type { StoreProduct } from '#/features/explore/stores/stores'
import type { VideoLink } from '#/features/explore/stores/videoLinks'
import type { Id } from '#/features/lists/records'

export interface Category {
  id: Id
  name: string
  image?: string
  buyDescription?: string
  avoidDescription?: string
  parentCategory?: Category | null
  relevancy?: number
  links?: { link: string }[]
  childCategories?: Category[]
  /** Looked up by the app. */
  videos?: VideoLink[]
}

/** How many products of a category come at a time. */
export const MAX_ITEMS_PER_PAGE = 20

/** The category whose page or grid is open. A request for another one empties it. */
interface ActiveCategory {
  id?: Id
  products: StoreProduct[]
  allProducts: StoreProduct[]
  isFetching: boolean
  isInitialFetching?: boolean
  isMoreFetching: boolean
  page: number
  isFinished: boolean
  total: number
  error?: unknown
}

interface State {
  previewList: { categories: Category[]; isFetching: boolean }
  categories: Category[]
  isFetching: boolean
  error: unknown
  activeCategory: ActiveCategory
}

const noCategory: ActiveCategory = {
  products: [],
  allProducts: [],
  isFetching: false,
  isMoreFetching: false,
  page: 0,
  isFinished: false,
  total: 0,
}

const initialState: State = {
  previewList: { categories: [], isFetching: false },
  categories: [],
  isFetching: false,
  error: {},
  activeCategory: noCategory,
}

interface ProductsRequest {
  id: Id
  size?: number
  page?: number
  /** For the grid of all products, which pages. */
  isSeeAll?: boolean
  isInitialFetching?: boolean
  isMoreFetching?: boolean
}

export const getCategoriesActions = familyActions<{ size?: number } | undefined, { categories?: Category[] }>(
  CATEGORIES_GET,
)
export const getCategoryProductsActions = familyActions<
  ProductsRequest,
  { products?: StoreProduct[]; total?: number }
>(CATEGORIES_PRODUCT_GET)
export const setVideos = actionCreator(
  'CATEGORIES_SET_VIDEOS',
  (data: { videos: VideoLink[]; subcategoryId: Id }) => ({ data }),
)

export const categories = emptySlice(initialState)

/** What the state holds of a category, and nothing of another one. */
export const activeCategoryOf =
  (_id: Id) =>
  (state: RootState): ActiveCategory =>
    state.categories.activeCategory
