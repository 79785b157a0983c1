import { pagingUnderWay } from '#/app/store/pagedList'
import type { Watcher } from '#/app/store/watch'
import { brands, brandsWatchers } from './brands/brands'
import { spotlightBrand, spotlightBrandWatchers } from './brands/spotlightBrand'
import { categories, categoriesWatchers } from './categories/categories'
import { explore, exploreWatchers } from './home/shoppingGuide'
import { categorizedTaLists, categorizedTaListsWatchers } from './lists/categorizedTaLists'
import { taLists, taListsWatchers } from './lists/taLists'
import { promotions, promotionsWatchers } from './promotions/promotions'
import { sellableProducts, sellableProductsWatchers } from './sellable/sellableProducts'
import { activeStoreCategories, aislesWatchers } from './stores/storeAisles'
import { stores, storesWatchers } from './stores/stores'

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

const listFlags = ['isFetching', 'previewList.isFetching'] as const

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  taLists: listFlags,
  brands: [...listFlags, 'activeBrand.isFetching'],
  categories: [
    ...listFlags,
    'activeCategory.isFetching',
    ...pagingUnderWay.map(flag => `activeCategory.${flag}` as const),
  ],
  promotions: ['isFetching'],
  sellableProducts: pagingUnderWay,
  spotlightBrand: [...pagingUnderWay, 'isFetching'],
  stores: [...listFlags, 'activeStore.isFetching', 'activeStore.isFetchingDetails'],
} as const

export const watchers: Watcher[] = [
  ...exploreWatchers,
  ...taListsWatchers,
  ...categorizedTaListsWatchers,
  ...storesWatchers,
  ...aislesWatchers,
  ...categoriesWatchers,
  ...brandsWatchers,
  ...spotlightBrandWatchers,
  ...sellableProductsWatchers,
  ...promotionsWatchers,
]
