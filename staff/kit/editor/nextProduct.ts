import { type Id, isSameId } from '#/app/ids'

/** The product that follows in the queue, and after the last one the first. None when there is no other. */
export const getNextReviewProduct = <Product extends { id: Id }>(
  products: Product[],
  currentId: Id,
): Product | undefined => {
  if (products.length < 2) return undefined
  const place = products.findIndex(({ id }) => isSameId(id, currentId))
  return products[place + 1] ?? products.find(({ id }) => !isSameId(id, currentId))
}
