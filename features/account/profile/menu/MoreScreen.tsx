import { CommonActions, type RouteProp, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { BOTTOM_BAR_SHADOW_HEIGHT } from '#/app/constants'
import { useExistingUser } from '#/app/session/useExistingUser'
import { Colors } from '#/app/theme'
import { useFetchProfile } from '#/features/account/profile/useFetchProfile'
import { useSendSupportEmail } from '#/features/account/profile/useSendSupportEmail'
import { type ProfileRoutes, RETAKE } from '#/features/account/routes'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { CopyEmail } from './CopyEmail'
import { EnvSwitch } from './EnvSwitch'
import { Logout } from './Logout'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'
import { RoleBasedOptions } from './RoleBasedOptions'
import { SocialLink } from './SocialLink'
import { socialLinks } from './socialLinks'
import { useRemoveProfile } from './useRemoveProfile'

/** The user's menu: account, staff tools, personal things, information and help. */
export function MoreScreen({ route: { params } }: { route: RouteProp<ProfileRoutes, 'MoreScreen'> }) {
  const navigation = useNavigation()
  const { guestUser } = useExistingUser()
  const { firstname, lastname, email, isFetchingDetails } = useFetchProfile()
  const fullName = firstname ? [firstname, lastname].filter(Boolean).join(' ') : undefined
  const sendSupportEmail = useSendSupportEmail()
  const removal = useRemoveProfile()

  useEffect(() => {
    if (params?.screen) navigation.dispatch(CommonActions.navigate(params.screen))
  }, [params, navigation])

  return (
    <BaseStyle style={styles.screen}>
      {/* Hidden, not removed, so that it stays scrolled where it was if the account's removal is refused. */}
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={removal.loading && styles.hidden}
        contentContainerStyle={styles.list}
      >
        {guestUser ? (
          <OptionList>
            <OptionRow title="Login" navigateTo="Login" navigateOptions={{ screen: 'LoginScreen' }} isLast />
          </OptionList>
        ) : (
          <>
            <OptionList>
              <OptionRow
                title="Name"
                navigateTo="EditName"
                shortInfo={fullName}
                isLoading={isFetchingDetails}
              />
              <OptionRow
                title="Email"
                navigateTo="EditEmail"
                shortInfo={email}
                isLoading={isFetchingDetails}
              />
              <OptionRow title="Change Password" navigateTo="ChangePassword" />
              <OptionRow title="Additional Details" navigateTo="EditProfileDetails" isLast />
            </OptionList>
            <RoleBasedOptions />
            <OptionList title="Personalization">
              <OptionRow title="My Lists" navigateTo="Favorites" />
              <OptionRow title="Scan History" navigateTo="ScanHistory" />
              <OptionRow title="Update Allergens" navigateTo="MyAllergensScreen" />
              <OptionRow
                title="Retake the Quiz"
                navigateTo="OnBoardingSlider"
                navigateOptions={{ from: RETAKE }}
                isLast
              />
            </OptionList>
          </>
        )}
        <OptionList title="Meet Tovin">
          <OptionRow title="Who’s Tovin?" navigateTo="MeetTovin" isLast />
        </OptionList>
        <OptionList title="Help & Support">
          <OptionRow title="Contact Support" onPress={sendSupportEmail}>
            <CopyEmail />
          </OptionRow>
          <OptionRow title="Useful Links" navigateTo="UsefulLinks" isLast />
        </OptionList>
        <OptionList title="Legal & Disclaimers">
          <OptionRow title="End user license agreement" navigateTo="TermsAndConditions" />
          <OptionRow title="Non-affiliate disclosure" navigateTo="Disclaimer" isLast />
        </OptionList>
        <OptionList title="Follow Tovin" customStyle={styles.socialLinks}>
          {socialLinks.map(social => (
            <SocialLink key={social.id} {...social} />
          ))}
        </OptionList>
        {!guestUser && (
          <OptionList disableDefaultStyle>
            <Logout />
            <Text role="button" onPress={removal.removeProfile} style={styles.removal}>
              Delete Account
            </Text>
          </OptionList>
        )}
        <OptionList disableDefaultStyle>
          <EnvSwitch />
        </OptionList>
      </ScrollView>
      <Loader global isFetching={removal.loading} />
      {removal.removalPrompt}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  hidden: { opacity: 0 },
  list: { paddingTop: 8, paddingHorizontal: 24, paddingBottom: BOTTOM_BAR_SHADOW_HEIGHT },
  socialLinks: { flexDirection: 'row' },
  removal: { alignSelf: 'center', padding: 12, color: Colors.destructive, textAlign: 'center' },
})
