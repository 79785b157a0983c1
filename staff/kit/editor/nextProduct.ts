import { type Id, isSameId } from '#/app/ids'
import { isUnderWay, type PagedState } from '#/app/store/pagedList'

/** The product that follows in the queue, and after the last one the first. None when there is no other. */
export const getNextReviewProduct = <Product extends { id: Id }>(
  products: Product[],
  currentId: Id,
): Product | undefined => {
  if (products.length < 2) return undefined
  const place = products.findIndex(({ id }) => isSameId(id, currentId))
  return products[place + 1] ?? products.find(({ id }) => !isSameId(id, currentId))
}

/** How far people have come in a queue since they opened a product from its list. */
export interface Walk {
  /** The products that have come up, with the one on screen. */
  seen: Id[]
  /** Those that stood above the first one. They follow the last page. */
  above: Id[]
}

/** Undefined if the product was not opened from the list. */
export const startWalk = (products: { id: Id }[], id: Id): Walk | undefined => {
  const ids = products.map(product => product.id)
  const place = ids.findIndex(listed => isSameId(listed, id))
  return place < 0 ? undefined : { seen: [id], above: ids.slice(0, place) }
}

/** With fewer products left, more are loaded. */
export const FEW = 3

/** Finds what comes up next: what is ahead, on all pages, and then what stood above. Each product comes up once. */
export const lookAhead = <Product extends { id: Id }>(
  queue: PagedState<Product>,
  currentId: Id,
  walk?: Walk,
) => {
  const seen = new Set(walk?.seen.map(String))
  const above = new Set(walk?.above.map(String))
  const unseen = queue.products.filter(({ id }) => !seen.has(String(id)))
  const ahead = unseen.filter(({ id }) => !above.has(String(id)))
  const isWhole = queue.isFinished && !queue.errorCounter && !isUnderWay(queue)
  const isOver = !walk || (isWhole && unseen.length === 0)
  return {
    /** Undefined while it isn't loaded. Once the walk is over, it begins a new one, if there is another product. */
    next: isOver
      ? getNextReviewProduct(queue.products, currentId)
      : (ahead[0] ?? (isWhole ? unseen[0] : undefined)),
    isOver,
    isShort: !isOver && ahead.length < FEW,
  }
}
