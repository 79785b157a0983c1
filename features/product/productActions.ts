import {
  PRODUCT_SET_INITIAL_STATE,
  PRODUCT_SET_STATE,
  PRODUCT_UPC_GET,
  RELATED_PRODUCTS,
} from '#/app/store/actionTypes'
import { actionCreator } from '#/app/store/buildAction'
import type { CatalogProduct, ProductLookupResponse } from './catalogProduct'

/** Looks a barcode up. The answer becomes the scanned product. */
export const productUpcActions = {
  request: actionCreator(PRODUCT_UPC_GET.REQUEST, (barcode: string) => barcode),
  success: actionCreator(PRODUCT_UPC_GET.SUCCESS, (reply: ProductLookupResponse) => reply),
  failure: actionCreator(PRODUCT_UPC_GET.FAILURE, (error: unknown) => error),
}

/** Adds products of its kind to the scanned product. */
export const relatedProductsActions = {
  request: actionCreator(RELATED_PRODUCTS.REQUEST, (productId: string, categoryId?: string) => ({
    productId,
    categoryId,
  })),
  success: actionCreator(RELATED_PRODUCTS.SUCCESS, (products: CatalogProduct[]) => products),
  failure: actionCreator(RELATED_PRODUCTS.FAILURE, (error: unknown) => error),
}

export const productSetInitialState = actionCreator(PRODUCT_SET_INITIAL_STATE, () => ({}))

/** Merges fields into the scanned product. */
export const productSetState = actionCreator(PRODUCT_SET_STATE, (fields: Partial<CatalogProduct>) => fields)
