import { createStack } from '#/app/navigation/createStack'
import { noBackOption } from '#/app/navigation/handle'
import type { SearchStackRoutes } from '#/app/navigation/routes'
import { browsingScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { SearchScreen } from './SearchScreen'

export const SearchNavStack = createStack<SearchStackRoutes>({
  SearchScreen: { getComponent: () => SearchScreen, options: noBackOption },
  ...browsingScreens,
  ...sharedScreens,
})
