import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { brandListsWatchers, featuredBrands, priorityBrands } from './brands/brandLists'
import { adminTaLists, adminTaListsWatchers } from './lists/adminTaLists'
import { multipleProductsSearch, multipleProductsSearchWatchers } from './lists/multipleProductsSearch'

export const reducers = {
  onboardingQuestions: emptySlice({}),
  adminTaLists,
  taListsProducts: multipleProductsSearch,
  featuredBrands,
  polls: emptySlice({}),
  priorityBrands,
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  onboardingQuestions: [],
} as const

export const watchers: Watcher[] = [
  ...adminTaListsWatchers,
  ...brandListsWatchers,
  ...multipleProductsSearchWatchers,
]
