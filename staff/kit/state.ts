import { emptySlice } from '#/app/store/emptySlice'
import type { Watcher } from '#/app/store/watch'
import { savedProducts } from './savedProducts'
import { subcategories, subcategoriesWatchers } from './subcategories'

export { getSubcategoriesActions } from './subcategories'

export const reducers = {
  brandSearch: emptySlice({}),
  savedProducts,
  subcategories,
}

export const watchers: Watcher[] = [...subcategoriesWatchers]
