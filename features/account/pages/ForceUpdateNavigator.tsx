import { createStack } from '#/app/navigation/createStack'
import { noBackOption } from '#/app/navigation/handle'
import type { ForceUpdateRoutes } from '#/features/account/routes'
import { ForceUpdateScreen } from './ForceUpdateScreen'

export const ForceUpdateNavigator = createStack<ForceUpdateRoutes>({
  ForceUpdateScreen: { getComponent: () => ForceUpdateScreen, options: noBackOption },
})
