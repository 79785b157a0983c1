import { pagingUnderWay } from '#/app/store/pagedList'
import type { Watcher } from '#/app/store/watch'
import { allergenSaves } from './allergens/allergenSaves'
import { guideIngredientsWatchers, ingredientsV2 } from './guide/guideIngredients'
import { ingredientsCategories, ingredientsCategoriesWatchers } from './guide/ingredientsCategories'

export const reducers = { ingredientsV2, ingredientsCategories, allergenSaves }

/** What each persisted slice forgets at a restart. */
export const forgottenAtRestart = {
  ingredientsV2: pagingUnderWay,
} as const

export const watchers: Watcher[] = [...guideIngredientsWatchers, ...ingredientsCategoriesWatchers]
