import type { CatalogProduct } from './catalogProduct'

export type ProductRoutes = {
  ProductDetails: { id: string }
  /** `from` names the place of the button that opened it. */
  ProductIssuesScreen: { product?: CatalogProduct; from?: 'product' | 'scan' }
}

export type IngredientsRoutes = {
  IngredientsList: undefined
  MyAllergensScreen: undefined
}
