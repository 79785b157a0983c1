import type { MoreStackRoutes } from '#/app/navigation/routes'
import { DisclaimerScreen } from '#/features/account/pages/DisclaimerScreen'
import { MeetTovinScreen } from '#/features/account/pages/MeetTovinScreen'
import { TermsAndConditionsScreen } from '#/features/account/pages/TermsAndConditionsScreen'
import { UsefulLinksScreen } from '#/features/account/pages/UsefulLinksScreen'
import { ChangePasswordScreen } from '#/features/account/profile/edit/ChangePasswordScreen'
import { EditEmailScreen } from '#/features/account/profile/edit/EditEmailScreen'
import { EditNameScreen } from '#/features/account/profile/edit/EditNameScreen'
import { EditProfileDetailsScreen } from '#/features/account/profile/edit/EditProfileDetailsScreen'
import { MoreScreen } from '#/features/account/profile/menu/MoreScreen'
import { WelcomeSlider } from '#/features/account/welcome/WelcomeSlider'
import { MyAllergensScreen } from '#/features/product/allergens/MyAllergensScreen'
import { adminScreens } from '#/staff/admin/screens'
import { curationScreens } from '#/staff/curation/screens'
import { dataEntryScreens } from '#/staff/dataentry/screens'
import { reviewScreens } from '#/staff/review/screens'
import { CustomHeader } from '#/ui/CustomHeader'
import { titled } from '#/ui/titled'
import { createStack } from './createStack'
import { listsScreens, scanScreens, sharedScreens } from './sharedScreens'

const menuHeader = {
  headerShown: true,
  header: () => <CustomHeader title="My Profile" gestureEnabled={false} />,
}

/** Everything that the profile tab can reach. The stack checks no role: the menus decide who gets where. */
export const MoreNavStack = createStack<MoreStackRoutes>({
  MoreScreen: { getComponent: () => MoreScreen, options: menuHeader },

  EditName: { getComponent: () => EditNameScreen },
  EditEmail: { getComponent: () => EditEmailScreen },
  ChangePassword: { getComponent: () => ChangePasswordScreen },
  EditProfileDetails: { getComponent: () => EditProfileDetailsScreen },
  OnBoardingSlider: { getComponent: () => WelcomeSlider },
  MyAllergensScreen: { getComponent: () => MyAllergensScreen },

  MeetTovin: { getComponent: () => MeetTovinScreen, options: titled('Meet Tovin') },
  UsefulLinks: { getComponent: () => UsefulLinksScreen, options: titled('Useful Links') },
  TermsAndConditions: {
    getComponent: () => TermsAndConditionsScreen,
    options: titled('End User License Agreement'),
  },
  Disclaimer: {
    getComponent: () => DisclaimerScreen,
    options: titled('Non-Affiliation Disclosure and Medical/Health Disclaimer'),
  },

  ...sharedScreens,
  ...listsScreens,
  ...scanScreens,

  ...adminScreens,
  ...reviewScreens,
  ...dataEntryScreens,
  ...curationScreens,
})
