import { pagingUnderWay } from '#/app/store/pagedList'
import type { Watcher } from '#/app/store/watch'
import { brandListsWatchers, featuredBrands, priorityBrands } from './brands/brandLists'
import { adminTaLists, adminTaListsWatchers } from './lists/adminTaLists'
import { multipleProductsSearch, multipleProductsSearchWatchers } from './lists/multipleProductsSearch'
import { onboardingQuestions, onboardingQuestionsWatchers } from './questions/onboardingQuestions'
import { polls, pollsWatchers } from './questions/polls'

export const reducers = {
  onboardingQuestions,
  adminTaLists,
  taListsProducts: multipleProductsSearch,
  featuredBrands,
  polls,
  priorityBrands,
}

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  onboardingQuestions: pagingUnderWay,
} as const

export const watchers: Watcher[] = [
  ...adminTaListsWatchers,
  ...brandListsWatchers,
  ...multipleProductsSearchWatchers,
  ...onboardingQuestionsWatchers,
  ...pollsWatchers,
]
