import { createStack } from '#/app/navigation/createStack'
import type { ExploreStackRoutes } from '#/app/navigation/routes'
import { listsScreens, scanScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { guideScreen } from '#/features/product/guide/guideScreen'
import { ExploreScreen } from './ExploreScreen'

export const ExploreNavStack = createStack<ExploreStackRoutes>({
  ExploreHome: { getComponent: () => ExploreScreen },
  IngredientsList: guideScreen,
  ...sharedScreens,
  ...listsScreens,
  ...scanScreens,
})
