import {
  PRODUCT_SET_INITIAL_STATE,
  PRODUCT_SET_STATE,
  PRODUCT_UPC_GET,
  RELATED_PRODUCTS,
} from '#/app/store/actionTypes'
import { actionCreator, familyActions } from '#/app/store/buildAction'
import type { CatalogProduct, ProductLookupResponse } from './catalogProduct'

/** Looks a barcode up. The answer becomes the scanned product. */
export const productUpcActions = familyActions<string, ProductLookupResponse>(PRODUCT_UPC_GET)

/** Adds related products to the scanned product. */
export const relatedProductsActions = {
  ...familyActions<unknown, CatalogProduct[]>(RELATED_PRODUCTS),
  request: actionCreator(RELATED_PRODUCTS.REQUEST, (productId: string, categoryId?: string) => ({
    productId,
    categoryId,
  })),
}

export const productSetInitialState = actionCreator(PRODUCT_SET_INITIAL_STATE, () => ({}))

/** Merges fields into the scanned product. */
export const productSetState = actionCreator(PRODUCT_SET_STATE, (fields: Partial<CatalogProduct>) => fields)
