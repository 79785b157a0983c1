import type { WelcomeRoutes } from '#/features/account/routes'
import { WelcomeScreen } from '#/features/account/welcome/WelcomeScreen'
import { WelcomeSlider } from '#/features/account/welcome/WelcomeSlider'
import { createStack } from './createStack'

export const AuthStackNavigator = createStack<WelcomeRoutes>({
  OnBoardingScreenWelcome: { getComponent: () => WelcomeScreen },
  OnBoardingSlider: { getComponent: () => WelcomeSlider },
})
