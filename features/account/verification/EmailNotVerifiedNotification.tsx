import { StyleSheet, View } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Text } from '#/ui/Text'
import { useStartVerification } from './useStartVerification'

/** Reminds a signed-in user to verify the e-mail address, whenever a code may be sent. */
export function EmailNotVerifiedNotification() {
  const email = useAppSelector(rootSelectors.getAuthEmail)
  const isVerified = useAppSelector(rootSelectors.getIsEmailVerified)
  const unlockAt = useAppSelector(rootSelectors.getEmailVerificationUnlockAt)
  const userId = useAppSelector(rootSelectors.getProfileId)
  const { startVerification, isBusy, recaptcha } = useStartVerification('inApp')

  if (!email || isVerified || unlockAt) return null

  return (
    <View role="alert" style={styles.box}>
      <WarningIcon color={Colors.bloodOrange} />
      <Text style={styles.text}>Your email is not verified!</Text>
      <Text
        role="link"
        aria-disabled={isBusy}
        onPress={() => startVerification(email, userId)}
        style={[styles.link, isBusy && styles.busy]}
      >
        Verify now
      </Text>
      {recaptcha}
    </View>
  )
}

/** An exclamation mark in a ring. */
const WarningIcon = makeIcon({
  width: 24,
  height: 24,
  viewBox: '0 0 24 28',
  isScaled: true,
  color: 'textSecondary',
  lines: ['M12 4a10 10 0 1 0 0 20a10 10 0 1 0 0 -20', 'M12 9v6.2', 'M12 18.9v.1'],
  lineWidth: 2,
})

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 24,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.bloodOrange,
    backgroundColor: Colors.notify,
  },
  text: { fontWeight: Fonts.weight.semiBold, textAlign: 'center' },
  link: { color: Colors.linkText, textDecorationLine: 'underline' },
  busy: { opacity: 0.5 },
})
