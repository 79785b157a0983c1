import { createStack } from '#/app/navigation/createStack'
import { noBackOption } from '#/app/navigation/handle'
import type { SearchStackRoutes } from '#/app/navigation/routes'
import { browsingScreens, sharedScreens } from '#/app/navigation/sharedScreens'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'

export const SearchNavStack = createStack<SearchStackRoutes>({
  SearchScreen: { ...unbuilt, options: noBackOption },
  ...browsingScreens,
  ...sharedScreens,
})
