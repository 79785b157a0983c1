/*
 * Answers read requests for curated lists, which exist in two forms: standalone ones, and sublists
 * inside store guides. Both carry `productIds`, so `replyWithProducts` can search whichever array
 * of lists a route hands it. The overview routes describe one page of lists or guides, and the
 * sublist route adds a short product preview to each entry.
 */
import type { Context } from 'hono'
import { describeCuratedList, describeStoreGuide } from '#/backend/descriptions'
import { findProducts, summarize } from '#/backend/products'
import type { CuratedList } from '#/backend/records/types'
import { type ApiRoutes, type Page, readPage, refuse, succeed, takePage } from '#/backend/replies'
import type { State } from '#/backend/state'

const ROOT = '/catalog/navigation'
const NOT_FOUND = 'List not found'

/**
 * Previews take the first ten products whatever page of sublists was asked for, since the page in
 * the request applies to the sublists.
 */
const PREVIEW: Page = { size: 10, page: 0 }

/** The shopping lists that staff put together, for everybody and by store. */
export const curatedListRoutes = (api: ApiRoutes, state: State) => {
  const describeProducts = (context: Context, { productIds }: CuratedList, page: Page) =>
    summarize(context, state.records, takePage(findProducts(state.records, productIds), page))

  const replyWithProducts = (context: Context, lists: CuratedList[]) => {
    // The ids are compared as text, so "07" does not find list 7. If two lists shared an id, the
    // first would win.
    const list = lists.find(({ id }) => String(id) === context.req.param('id'))
    if (!list) return refuse(context, NOT_FOUND)
    const products = describeProducts(context, list, readPage(context, 24))
    // `total` is the number of ids the list holds, not the number of products on this page.
    return succeed(context, { products, total: list.productIds.length })
  }

  /** `isActive` leaves out the lists that staff still work on. */
  api.get(`${ROOT}/taLists`, context => {
    const isActiveOnly = context.req.query('isActive') === 'true'
    // Only "true" filters. `isActive=false` gives active and inactive lists together, not just the
    // inactive ones.
    const lists = state.records.curatedLists.filter(({ isActive }) => isActive || !isActiveOnly)
    const page = takePage(lists, readPage(context, 100))
    return succeed(context, {
      taLists: page.map(list => describeCuratedList(context, list)),
      total: lists.length,
    })
  })

  api.get(`${ROOT}/taList/:id/products`, context => replyWithProducts(context, state.records.curatedLists))

  api.get(`${ROOT}/categorizedTaLists`, context => {
    const { storeGuides } = state.records
    const page = takePage(storeGuides, readPage(context, 100))
    return succeed(context, {
      categorizedTaLists: page.map(guide => describeStoreGuide(context, guide)),
      total: storeGuides.length,
    })
  })

  api.get(`${ROOT}/categorizedTaList/:id/sublists`, context => {
    const guide = state.records.storeGuides.find(({ id }) => String(id) === context.req.param('id'))
    if (!guide) return refuse(context, NOT_FOUND)
    // Inactive sublists are dropped before paging, so `total` leaves them out too. The product
    // route below has no such filter and finds a sublist by id in either state.
    const sublists = guide.sublists.filter(({ isActive }) => isActive)
    return succeed(context, {
      categorizedTaLists: takePage(sublists, readPage(context, 24)).map(sublist => ({
        ...describeCuratedList(context, sublist),
        products: describeProducts(context, sublist, PREVIEW),
      })),
      total: sublists.length,
    })
  })

  api.get(`${ROOT}/categorizedTaSublist/:id/products`, context =>
    replyWithProducts(
      context,
      state.records.storeGuides.flatMap(({ sublists }) => sublists),
    ),
  )
}
