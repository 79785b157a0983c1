import type { Watcher } from '#/app/store/watch'
import { brandSearch, brandSearchWatchers } from './brandSearch'
import { categorizedAdminTaLists, categorizedAdminTaListsWatchers } from './categorizedAdminTaLists'
import { savedProducts } from './savedProducts'
import { subcategories, subcategoriesWatchers } from './subcategories'

export { getSubcategoriesActions } from './subcategories'

export const reducers = {
  brandSearch,
  categorizedAdminTaLists,
  savedProducts,
  subcategories,
}

export const watchers: Watcher[] = [
  ...brandSearchWatchers,
  ...categorizedAdminTaListsWatchers,
  ...subcategoriesWatchers,
]
