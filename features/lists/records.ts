import type { Id } from '#/app/ids'
import type { TovinStatusReview } from '#/app/statuses'

/** How many products of a list come at a time. */
export const FAVORITES_GET_REQUEST_SIZE = 8

/** Every user has one list of favorites, which the hearts fill, and any number of lists of their own. */
export type ProductListType = 'favorite' | 'custom'

export interface ProductListInfo {
  /** Missing for favorites that nothing was added to yet. */
  id?: Id
  name: string
  listType: ProductListType
  /** Whether the product that the lists were asked for is in this one. */
  withProduct?: boolean
}

/** A product as its tile shows it. */
export interface ProductSummary {
  id: Id
  name: string
  approvalStatus?: TovinStatusReview
  mediumImage?: string | null
  /** Set by the app, for products of the open list. */
  selected?: boolean
}
