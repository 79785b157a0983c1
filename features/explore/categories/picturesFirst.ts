import type { StoreProduct } from '#/features/explore/stores/stores'

/** Products without a picture go last. */
export const picturesFirst = <Product extends Pick<StoreProduct, 'smallImage'>>(products: Product[]) => [
  ...products.filter(({ smallImage }) => smallImage),
  ...products.filter(({ smallImage }) => !smallImage),
]
