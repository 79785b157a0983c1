import type { ServerReply } from '#/app/api/replies'
import { TovinStatusReview } from '#/app/statuses'
import type { IngredientSetEntry } from './ingredients/ingredientMarkup'

/** The server sends ids and texts, and '' or nothing for a text that a product lacks. */
export interface CatalogProduct {
  id: string
  upc: string
  name: string
  description?: string
  approvalStatus: TovinStatusReview
  /** Why staff made an exception to the status. */
  approvalStatusException?: string
  brand: { id: string; name: string }
  /** Only the first one counts. */
  categories: { id: string; name: string }[]

  largeImage: string
  mediumImage: string
  smallImage: string
  ingredientImage: string
  /** Shoppers have sent photos of the product not long ago. */
  hasRecentPhotos?: boolean

  /** The texts as staff entered them. */
  ingredients: string
  activeIngredients: string
  inactiveIngredients: string
  /** The same texts with every recognised ingredient marked. */
  processedIngredientsV2?: string
  processedActiveIngredientsV2?: string
  processedInactiveIngredientsV2?: string
  /** The recognised ingredients of each text. */
  ingredientsSet: IngredientSetEntry[]
  activeIngredientsSet: IngredientSetEntry[]
  inactiveIngredientsSet: IngredientSetEntry[]
  containsClause: string
  claims: string
  labels: string

  /** The average of all ratings, 0 without any. */
  rating: number
  totalRatings: number
  /** The signed-in user's own stars. */
  personalRating?: number | null

  /** Sold in the maker's own shop. */
  isSellable?: boolean
  /** Listed in that shop, in an order that staff set. */
  isPrioritySellable?: boolean
  sellableLink?: string
  isAmazonSellable?: boolean
  amazonSellableLink?: string

  /** Only for the staff's editors. */
  taLists?: unknown[]
  categorizedTaLists?: unknown[]
  scanCounter?: number
  links: unknown[]
  /** Added by the app once they are loaded. */
  relatedProducts?: CatalogProduct[]
}

/** Stands in for a product until one has loaded. Its empty id tells it apart. */
export const initialProductValue: Readonly<CatalogProduct> = {
  id: '',
  name: '',
  upc: '',
  approvalStatus: TovinStatusReview.underReview,
  largeImage: '',
  mediumImage: '',
  smallImage: '',
  ingredientImage: '',
  description: '',
  ingredients: '',
  activeIngredients: '',
  inactiveIngredients: '',
  containsClause: '',
  claims: '',
  labels: '',
  rating: 0,
  totalRatings: 0,
  brand: { id: '', name: '' },
  categories: [],
  ingredientsSet: [],
  activeIngredientsSet: [],
  inactiveIngredientsSet: [],
  links: [],
}

export interface ProductLookupResponse extends ServerReply {
  product?: CatalogProduct
}

export interface RelatedProductsResponse extends ServerReply {
  products?: CatalogProduct[]
}
