import type { TaList } from './taLists'

export type ExploreRoutes = {
  ExploreHome: undefined
}

/** Parts of the catalogue that open within every tab. */
export type CatalogueRoutes = {
  TALists: undefined
  /** The record of a list. A push message knows its id alone. */
  TAListDetails: Pick<TaList, 'id'> & Partial<TaList>
  BrandDetails: { id: string; name: string; image?: string; searchTerm?: string }
  SeeAll: {
    type: 'Store' | 'Category' | 'Product'
    id: string
    relatedId?: string
    name?: string
    /** Leaves out products with the user's allergens. */
    withoutAllergens?: boolean
  }
}
