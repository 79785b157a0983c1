import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { RELATED_PRODUCTS_LIMIT } from '#/app/constants'
import type { Id } from '#/app/ids'
import { TovinStatusReview } from '#/app/statuses'
import type { RelatedProductsResponse } from './catalogProduct'

interface Wish {
  productId: Id
  /** The category to look in. */
  categoryId?: Id
  /** Leaves out products with any of the user's allergens. */
  withoutAllergens?: boolean
  size?: number
}

/** Loads approved products of the same kind. */
export const fetchRelatedProducts = async ({
  productId,
  categoryId,
  withoutAllergens = false,
  size = RELATED_PRODUCTS_LIMIT,
}: Wish) => {
  const query = queryOf({ withoutAllergens: withoutAllergens || undefined, productId, categoryId, size })
  const endpoint = endpointSchema.catalog['lookup/relatedProducts'].withParams(query)
  const { products = [] } = await askServer<RelatedProductsResponse>(endpoint)
  return products.filter(({ approvalStatus }) => approvalStatus === TovinStatusReview.isApproved)
}
