import type { MoreScreenName, TabRoutes } from '#/app/navigation/routes'
import type { ForceUpdateParams } from '#/app/session/forceUpdate'

/** Value of `from` when the quiz is taken again, from the profile tab. */
export const RETAKE = 'moreSection'

/** The welcome and the quiz of a first start. */
export type WelcomeRoutes = {
  OnBoardingScreenWelcome: undefined
  OnBoardingSlider: { from?: string } | undefined
}

export type UpdatedPolicyRoutes = {
  /** `toScreen` names the tab that opens once the policy is accepted. */
  UpdatedPrivacyPolicyScreen: { toScreen?: keyof TabRoutes; withoutAcceptButton?: boolean } | undefined
}

export type LoginRoutes = UpdatedPolicyRoutes & {
  LoginScreen: undefined
  ResetPassword: undefined
  ConfirmEmailVerificationCode: { email?: string } | undefined
  TermsAndConditions: undefined
  SignIn: undefined
  SignUp: undefined
}

export type ForceUpdateRoutes = {
  ForceUpdateScreen: ForceUpdateParams | undefined
}

/** The profile tab's own screens. */
export type ProfileRoutes = Pick<WelcomeRoutes, 'OnBoardingSlider'> & {
  /** `screen` names a screen of the profile tab to open at once. */
  MoreScreen: { screen?: Exclude<MoreScreenName, 'MoreScreen'> } | undefined
  EditName: undefined
  EditEmail: undefined
  ChangePassword: undefined
  EditProfileDetails: undefined
  MeetTovin: undefined
  Disclaimer: undefined
  UsefulLinks: undefined
  TermsAndConditions: undefined
}
