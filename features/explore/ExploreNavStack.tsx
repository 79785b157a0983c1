import { createStack } from '#/app/navigation/createStack'
import type { ExploreStackRoutes } from '#/app/navigation/routes'
import { listsScreens, scanScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { ExploreScreen } from './ExploreScreen'

export const ExploreNavStack = createStack<ExploreStackRoutes>({
  ExploreHome: { getComponent: () => ExploreScreen },
  IngredientsList: unbuilt,
  ...sharedScreens,
  ...listsScreens,
  ...scanScreens,
})
