import { favoritesFirst } from '#/backend/arrange'
import {
  describeBrand,
  describeCategoryFamily,
  describeCuratedList,
  describeSpotlight,
  describeStore,
  describeStoreGuide,
} from '#/backend/descriptions'
import { listSellable, summarize } from '#/backend/products'
import { type ApiRoutes, succeed } from '#/backend/replies'
import type { State } from '#/backend/state'
import { findAisles } from './categories'

/** How many of its own products the maker shows at first. */
const SELLABLE_COUNT = 8

/** Everything that the home of the app shows, in one reply. */
export const shoppingGuideRoutes = (api: ApiRoutes, state: State) => {
  api.get('/catalog/navigation/shoppingGuide', context => {
    const { records } = state
    return succeed(context, {
      taLists: records.curatedLists.map(list => describeCuratedList(context, list)),
      categorizedTaLists: records.storeGuides.map(guide => describeStoreGuide(context, guide)),
      total: records.storeGuides.length,
      stores: favoritesFirst(records.stores, context.var.user).map((store, place) =>
        describeStore(context, store, place),
      ),
      categories: findAisles(records).map(aisle => describeCategoryFamily(context, records, aisle)),
      spotlightBrand: describeSpotlight(context, records),
      products: summarize(context, records, listSellable(records).slice(0, SELLABLE_COUNT)),
      brands: records.brands.map(brand => describeBrand(context, brand)),
    })
  })
}
