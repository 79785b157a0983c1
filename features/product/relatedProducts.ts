import { apiClient } from '#/app/api/apiClient'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { RELATED_PRODUCTS_LIMIT } from '#/app/constants'
import { TovinStatusReview } from '#/app/statuses'
import type { CatalogProduct, RelatedProductsResponse } from './catalogProduct'

/** The approved products of a product's kind; with `withoutAllergens`, those without any of the user's. */
export const fetchRelatedProducts = async (
  { id, categories }: CatalogProduct,
  { withoutAllergens }: { withoutAllergens?: true } = {},
) => {
  const query = queryOf({
    withoutAllergens,
    productId: id,
    categoryId: categories[0]?.id,
    size: RELATED_PRODUCTS_LIMIT,
  })
  const endpoint = endpointSchema.catalog['lookup/relatedProducts'].withParams(query)
  const { products = [] } = await apiClient.call<RelatedProductsResponse>(endpoint, await headerRestJson())
  return products.filter(({ approvalStatus }) => approvalStatus === TovinStatusReview.isApproved)
}
