import type { Watcher } from '#/app/store/watch'
import { brandSearch, brandSearchWatchers } from './brandSearch'
import { savedProducts } from './savedProducts'
import { subcategories, subcategoriesWatchers } from './subcategories'

export { getSubcategoriesActions } from './subcategories'

export const reducers = {
  brandSearch,
  savedProducts,
  subcategories,
}

export const watchers: Watcher[] = [...brandSearchWatchers, ...subcategoriesWatchers]
