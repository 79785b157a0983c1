import type { Watcher } from '#/app/store/watch'
import { brands } from './brands/brands'
import { spotlightBrand } from './brands/spotlightBrand'
import { categories } from './categories/categories'
import { explore } from './home/shoppingGuide'
import { categorizedTaLists } from './lists/categorizedTaLists'
import { taLists, taListsWatchers } from './lists/taLists'
import { promotions } from './promotions/promotions'
import { sellableProducts } from './sellable/sellableProducts'
import { activeStoreCategories, stores } from './stores/stores'

export const reducers = {
  taLists,
  brands,
  categories,
  promotions,
  sellableProducts,
  spotlightBrand,
  stores,
  activeStoreCategories,
  categorizedTaLists,
  explore,
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  taLists: ['isFetching'],
  brands: [],
  categories: [],
  promotions: [],
  sellableProducts: [],
  spotlightBrand: [],
  stores: [],
} as const

export const watchers: Watcher[] = taListsWatchers
