import type { ExploreStackRoutes } from '#/app/navigation/routes'
import { ExploreScreen } from '#/features/explore/home/ExploreScreen'
import { titled } from '#/ui/titled'
import { createStack } from './createStack'
import { guideScreen } from './guideScreen'
import { later } from './later'
import { browsingScreens, listsScreens, scanScreens, sharedScreens } from './sharedScreens'

export const ExploreNavStack = createStack<ExploreStackRoutes>({
  ExploreHome: { getComponent: () => ExploreScreen },
  Categories: { getComponent: () => later('CategoriesScreen'), options: titled('All Products') },
  Category: {
    getComponent: () => later('CategoryScreen'),
    options: ({ route }) => titled(route.params.name || 'Categories'),
  },
  BrandScreen: { getComponent: () => later('BrandsList'), options: titled('Brands') },
  CategorizedTALists: {
    getComponent: () => later('CategorizedTAListsScreen'),
    options: titled('Tovin’s Shopping Lists By Store'),
  },
  CategorizedTAListDetails: { getComponent: () => later('CategorizedTAListDetailsScreen') },
  CategorizedTASublistDetails: { getComponent: () => later('CategorizedTASublistDetailsScreen') },
  SpotlightBrand: { getComponent: () => later('SpotlightBrandScreen') },
  SpotlightSeeAll: { getComponent: () => later('SpotlightSeeAllScreen'), options: titled('Spotlight Brand') },
  SellableSeeAll: { getComponent: () => later('SellableSeeAll'), options: titled('Shop Savorine') },
  Stores: { getComponent: () => later('StoresList') },
  IngredientsList: guideScreen,
  ...browsingScreens,
  ...sharedScreens,
  ...listsScreens,
  ...scanScreens,
})
