import type { Records } from './records/createRecords'

/** What the maker's own shop sells, in the order that staff chose. */
export const listSellable = ({ products, sellableIds }: Records) =>
  sellableIds.flatMap(id => products.find(product => product.id === id && product.shopLink) ?? [])
