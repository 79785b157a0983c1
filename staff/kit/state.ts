import type { Watcher } from '#/app/store/watch'
import { savedProducts } from './editor/savedProducts'
import { brandSearch, brandSearchWatchers } from './pickers/brandSearch'
import { categorizedAdminTaLists, categorizedAdminTaListsWatchers } from './pickers/categorizedAdminTaLists'
import { subcategories, subcategoriesWatchers } from './pickers/subcategories'

export { getSubcategoriesActions } from './pickers/subcategories'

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
