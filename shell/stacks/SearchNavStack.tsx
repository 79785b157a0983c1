import { noBackOption } from '#/app/navigation/handle'
import type { SearchStackRoutes } from '#/app/navigation/routes'
import { SearchScreen } from '#/features/search/SearchScreen'
import { createStack } from './createStack'
import { browsingScreens, sharedScreens } from './sharedScreens'

export const SearchNavStack = createStack<SearchStackRoutes>({
  SearchScreen: { getComponent: () => SearchScreen, options: noBackOption },
  ...browsingScreens,
  ...sharedScreens,
})
