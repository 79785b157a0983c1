import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { multipleProductsSearch, multipleProductsSearchWatchers } from './lists/multipleProductsSearch'

export const reducers = {
  onboardingQuestions: emptySlice({}),
  adminTaLists: emptySlice({}),
  taListsProducts: multipleProductsSearch,
  featuredBrands: emptySlice({}),
  polls: emptySlice({}),
  priorityBrands: emptySlice({}),
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  onboardingQuestions: [],
} as const

export const watchers: Watcher[] = [...multipleProductsSearchWatchers]
