import { noBackOption } from '#/app/navigation/handle'
import { TermsAndConditionsScreen } from '#/features/account/pages/TermsAndConditionsScreen'
import { WelcomePrivacyPage } from '#/features/account/pages/WelcomePrivacyPage'
import type { LoginRoutes } from '#/features/account/routes'
import { LoginScreen } from '#/features/account/signin/LoginScreen'
import { ResetPasswordScreen } from '#/features/account/signin/ResetPasswordScreen'
import { SignInScreen } from '#/features/account/signin/SignInScreen'
import { SignUpScreen } from '#/features/account/signin/SignUpScreen'
import { ConfirmEmailVerificationCodeScreen } from '#/features/account/verification/ConfirmEmailVerificationCodeScreen'
import { titled } from '#/ui/titled'
import { createStack } from './createStack'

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
