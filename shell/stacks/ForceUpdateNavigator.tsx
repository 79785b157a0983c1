import { noBackOption } from '#/app/navigation/handle'
import { ForceUpdateScreen } from '#/features/account/pages/ForceUpdateScreen'
import type { ForceUpdateRoutes } from '#/features/account/routes'
import { createStack } from './createStack'

export const ForceUpdateNavigator = createStack<ForceUpdateRoutes>({
  ForceUpdateScreen: { getComponent: () => ForceUpdateScreen, options: noBackOption },
})
