import { createStack } from '#/app/navigation/createStack'
import type { WelcomeRoutes } from '#/features/account/routes'
import { WelcomeScreen } from './WelcomeScreen'
import { WelcomeSlider } from './WelcomeSlider'

export const AuthStackNavigator = createStack<WelcomeRoutes>({
  OnBoardingScreenWelcome: { getComponent: () => WelcomeScreen },
  OnBoardingSlider: { getComponent: () => WelcomeSlider },
})
