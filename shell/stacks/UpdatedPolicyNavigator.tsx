import { WelcomePrivacyPage } from '#/features/account/pages/WelcomePrivacyPage'
import type { UpdatedPolicyRoutes } from '#/features/account/routes'
import { CustomHeader } from '#/ui/CustomHeader'
import { createStack } from './createStack'

/** Users who agreed to an older policy leave it only by agreeing to the new one. */
export const UpdatedPolicyNavigator = createStack<UpdatedPolicyRoutes>({
  UpdatedPrivacyPolicyScreen: {
    getComponent: () => WelcomePrivacyPage,
    options: {
      headerShown: true,
      header: () => <CustomHeader title="Privacy Policy" gestureEnabled={false} />,
    },
  },
})
