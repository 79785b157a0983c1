import { createStack } from '#/app/navigation/createStack'
import { noBackOption } from '#/app/navigation/handle'
import { TermsAndConditionsScreen } from '#/features/account/pages/TermsAndConditionsScreen'
import { WelcomePrivacyPage } from '#/features/account/pages/WelcomePrivacyPage'
import type { LoginRoutes } from '#/features/account/routes'
import { ConfirmEmailVerificationCodeScreen } from '#/features/account/verification/ConfirmEmailVerificationCodeScreen'
import { titled } from '#/ui/titled'
import { LoginScreen } from './LoginScreen'
import { ResetPasswordScreen } from './ResetPasswordScreen'
import { SignInScreen } from './SignInScreen'
import { SignUpScreen } from './SignUpScreen'

export const LoginStackNavigator = createStack<LoginRoutes>({
  LoginScreen: { getComponent: () => LoginScreen, options: noBackOption },
  ResetPassword: { getComponent: () => ResetPasswordScreen, options: titled('Reset Password') },
  ConfirmEmailVerificationCode: { getComponent: () => ConfirmEmailVerificationCodeScreen },
  TermsAndConditions: {
    getComponent: () => TermsAndConditionsScreen,
    options: titled('End User License Agreement'),
  },
  UpdatedPrivacyPolicyScreen: { getComponent: () => WelcomePrivacyPage, options: titled('Privacy Policy') },
  SignIn: { getComponent: () => SignInScreen },
  SignUp: { getComponent: () => SignUpScreen },
})
