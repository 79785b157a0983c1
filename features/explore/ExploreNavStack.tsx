import { createStack } from '#/app/navigation/createStack'
import type { ExploreStackRoutes } from '#/app/navigation/routes'
import { listsScreens, scanScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { ExploreScreen } from './ExploreScreen'

export const ExploreNavStack = createStack<ExploreStackRoutes>({
  ExploreHome: { getComponent: () => ExploreScreen },
  ...sharedScreens,
  ...listsScreens,
  ...scanScreens,
})
