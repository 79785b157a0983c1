import type { CatalogProduct } from '#/features/product/catalogProduct'

/** The stars of a product, and the button that rates it. */
export const ProductRating = (_props: { product: CatalogProduct }) => null
