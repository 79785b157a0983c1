/*
 * Answers the shopper's questions about stores: which there are, which shelves they fill and which
 * products they offer. The handlers read the shared records without changing them. A search
 * narrows in steps, from the products of stores or guides, through text, sorting and filters, to
 * groups by shelf. Paging or cutting to size comes last, so totals and counts describe all that
 * was found.
 */
import { TovinStatusReview } from '#/app/statuses'
import { favoritesFirst } from '#/backend/arrange'
import { describeCategory, describeStore, describeStoreWithVideos } from '#/backend/descriptions'
import { findByText, summarize } from '#/backend/products'
import type { Product } from '#/backend/records/types'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import { sortProducts } from '#/backend/reviewQueues'
import type { State } from '#/backend/state'

const ROOT = '/catalog/navigation'
const NOT_FOUND = 'Store not found'

/** How many products a shelf shows in a search by shelves. */
const SHELF_PREVIEW = 10

/** Stores, their aisles and what they sell. */
export const storeRoutes = (api: ApiRoutes, state: State) => {
  const findStore = (id: string) => state.records.stores.find(store => store.id === id)

  /** Finds records by name, regardless of upper and lower case. */
  const pickNamed = <Item extends { name: string }>(items: Item[], names: string[]) => {
    // Lowered once here rather than for each item. Names that match nothing are passed over
    // without an error.
    const wanted = names.map(name => name.toLowerCase())
    return items.filter(({ name }) => wanted.includes(name.toLowerCase()))
  }

  const soldIn = (storeNames: string[]) => {
    const storeIds = pickNamed(state.records.stores, storeNames).map(({ id }) => id)
    // One shared store is enough, and a product sold in several of the wanted stores still appears
    // once, because the catalogue is filtered rather than the stores joined.
    return state.records.products.filter(product => product.storeIds.some(id => storeIds.includes(id)))
  }

  const listedIn = (guideIds: string[]) => {
    // Guide ids are numbers in the records but arrive as text, hence the conversion before
    // comparing.
    const guides = state.records.storeGuides.filter(({ id }) => guideIds.includes(String(id)))
    // Gathers what the sublists hold. A product that stands in the guide's own `productIds` alone
    // is not found this way. The set also merges products listed in several sublists, and the
    // result follows the order of the catalogue, not of the lists.
    const listed = new Set(guides.flatMap(({ sublists }) => sublists.flatMap(({ productIds }) => productIds)))
    return state.records.products.filter(({ id }) => listed.has(id))
  }

  /** Shelves with the products on them, empty ones left out. */
  const sortByShelf = (products: Product[]) =>
    state.records.categories
      .map(shelf => ({ shelf, products: products.filter(({ categoryId }) => categoryId === shelf.id) }))
      .filter(group => group.products.length > 0)

  /** The shopper's own stores come first, if asked for. */
  api.get(`${ROOT}/stores`, context => {
    // Any value other than the exact text "true" counts as no.
    const isPersonal = context.req.query('withPersonalization') === 'true'
    const { stores } = state.records
    const sorted = isPersonal ? favoritesFirst(stores, context.var.user) : stores
    const page = takePage(sorted, readPage(context, stores.length))
    return succeed(context, {
      stores: page.map((store, place) => describeStore(context, store, place)),
      total: stores.length,
    })
  })

  api.get(`${ROOT}/stores/:id`, context => {
    const store = findStore(context.req.param('id'))
    if (!store) return refuse(context, NOT_FOUND)
    return succeed(context, { store: describeStoreWithVideos(context, state.records, store) })
  })

  api.get(`${ROOT}/products/store/:id`, context => {
    const store = findStore(context.req.param('id'))
    if (!store) return refuse(context, NOT_FOUND)
    const products = soldIn([store.name])
    const page = takePage(products, readPage(context, products.length))
    return succeed(context, { products: summarize(context, state.records, page), total: products.length })
  })

  /** Aisles by name, each with the shelves that have products in these stores. */
  api.post(`${ROOT}/store/category/search`, async context => {
    const { storeNames, size } = await readJson(context, { storeNames: [''], size: 100 })
    const { categories } = state.records
    // The size limits shelves, not aisles, and cuts them in the order of the categories. With size
    // 2 and the shelves A1, A2 and B1, aisle B is missing from the answer.
    const shelves = sortByShelf(soldIn(storeNames))
      .map(({ shelf }) => shelf)
      .slice(0, size)
    // An aisle is a category that is the parent of one of these shelves. Returning an empty array
    // skips the others, and the double brackets are needed because flatMap removes one level,
    // leaving the pair of name and shelves that Object.fromEntries expects.
    const aisles = categories.flatMap(aisle => {
      const children = shelves.filter(({ parentId }) => parentId === aisle.id)
      if (children.length === 0) return []
      return [[aisle.name, children.map(child => describeCategory(context, state.records, child))]]
    })
    return succeed(context, { sortedResults: Object.fromEntries(aisles) })
  })

  /** Products of stores or of the lists for them, together or by shelf. */
  api.post(`${ROOT}/store/product/search`, async context => {
    const { records } = state
    const request = await readJson(context, {
      from: 0,
      size: SHELF_PREVIEW,
      storeNames: [''],
      categorizedTaListIds: [''],
      categoryNames: [''],
      term: '',
      sortType: '',
      approvedOnly: false,
      isAggregatedResults: false,
    })
    const { from, size, storeNames, categorizedTaListIds, categoryNames } = request
    // Guide ids take precedence: as soon as one is given, the store names are ignored.
    const offered = categorizedTaListIds.length > 0 ? listedIn(categorizedTaListIds) : soldIn(storeNames)
    const shelfIds = pickNamed(records.categories, categoryNames).map(({ id }) => id)
    // Filtering comes after sorting and keeps its order. The test looks at the names asked for,
    // not at the shelves found, so a request with nothing but unknown category names gives no
    // products instead of all of them.
    const found = sortProducts(findByText(records, offered, request.term), request.sortType).filter(
      ({ categoryId, approvalStatus }) =>
        (categoryNames.length === 0 || shelfIds.includes(categoryId)) &&
        (!request.approvedOnly || approvalStatus === TovinStatusReview.isApproved),
    )

    // Grouped before any cut, as the counts for `Categories` need the full groups.
    const shelves = sortByShelf(found)
    // By shelf, `size` applies to each shelf and `from` has no effect. Otherwise both cut the
    // single list: from 10 with size 10 gives the 11th to the 20th product.
    const results = request.isAggregatedResults
      ? {
          sortedResults: Object.fromEntries(
            shelves.map(({ shelf, products }) => [
              shelf.name,
              summarize(context, records, products.slice(0, size)),
            ]),
          ),
        }
      : { results: summarize(context, records, found.slice(from, from + size)) }
    // Counts the full shelf: one with 14 products shows 10 of them at size 10, but its value here
    // is 14.
    const Categories = shelves.map(({ shelf, products }) => ({ key: shelf.name, value: products.length }))
    return succeed(context, { ...results, total: found.length, aggregations: { Categories } })
  })
}
