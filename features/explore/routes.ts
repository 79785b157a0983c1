import type { Id } from '#/app/ids'
import type { Brand } from './brands/brands'
import type { Category } from './categories/categories'
import type { CategorizedTaList, TaSublist } from './lists/categorizedTaLists'
import type { TaList } from './lists/taLists'
import type { Store } from './stores/stores'

/** The record that a screen shows. A push message brings only its id. */
type Known<Item extends { id: unknown }> = Pick<Item, 'id'> & Partial<Item>

export type ExploreRoutes = {
  /** `noCameraPermission` shows the camera alert, when the scanner was not allowed to use the camera. */
  ExploreHome: { noCameraPermission?: boolean } | undefined
  /** `categoryId` names the aisle to scroll to. */
  Categories: { categoryId?: Id } | undefined
  Category: { id: Id; name?: string; category?: Category }
  BrandScreen: undefined
  CategorizedTALists: undefined
  CategorizedTAListDetails: Known<CategorizedTaList>
  /** `image` belongs to the list that holds the sublist. */
  CategorizedTASublistDetails: Known<TaSublist> & { image?: string }
  SpotlightBrand: undefined
  SpotlightSeeAll: undefined
  SellableSeeAll: undefined
  Stores: undefined
}

/** Parts of the catalogue that open within the tabs Explore and Search. */
export type BrowsingRoutes = {
  CategoryDetails: { category?: Category } | undefined
  StoreDetails: Known<Store>
}

/** Parts of the catalogue that open within every tab. */
export type CatalogueRoutes = {
  TALists: undefined
  TAListDetails: Known<TaList>
  BrandDetails: Known<Brand> & { searchTerm?: string }
  SeeAll: {
    type: 'Store' | 'Category' | 'Product'
    id: Id
    relatedId?: Id
    name?: string
    /** Leaves out products with the user's allergens. */
    withoutAllergens?: boolean
  }
}
