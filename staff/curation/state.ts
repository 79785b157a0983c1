import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { brandListsWatchers, featuredBrands, priorityBrands } from './brands/brandLists'
import { multipleProductsSearch, multipleProductsSearchWatchers } from './lists/multipleProductsSearch'

export const reducers = {
  onboardingQuestions: emptySlice({}),
  adminTaLists: emptySlice({}),
  taListsProducts: multipleProductsSearch,
  featuredBrands,
  polls: emptySlice({}),
  priorityBrands,
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  onboardingQuestions: [],
} as const

export const watchers: Watcher[] = [...brandListsWatchers, ...multipleProductsSearchWatchers]
