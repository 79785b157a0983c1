import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { FormScreen } from '#/features/account/FormScreen'
import type { LoginRoutes } from '#/features/account/routes'
import { Button } from '#/ui/Button'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { InputCode } from './InputCode'
import { ResendVerificationEmailTimer } from './ResendVerificationEmailTimer'
import { ErrorModal, SuccessModal } from './resultDialogs'
import { CODE_LENGTH, useConfirmEmail } from './useConfirmEmail'

/** Asks for the code that was sent to an address, to prove that the user reads its mail. */
export function ConfirmEmailVerificationCodeScreen() {
  const { params } = useRoute<RouteProp<LoginRoutes, 'ConfirmEmailVerificationCode'>>()
  const email = params?.email ?? ''
  const isResendLocked = useAppSelector(rootSelectors.getEmailVerificationUnlockAt) !== null
  const form = useConfirmEmail(email)

  return (
    <FormScreen onClose={form.skipVerification}>
      <View style={styles.form}>
        <Title role="heading" style={styles.title}>
          Verify your email
        </Title>
        <Text style={styles.text}>
          Enter the 6-digit code sent to the email <Text style={styles.email}>{email}</Text>
        </Text>
        <InputCode
          maxLength={CODE_LENGTH}
          code={form.code}
          error={form.error}
          onChangeCode={form.handleChangeCode}
        />
        <ResendVerificationEmailTimer />
        <Button loading={form.isBusy} onPress={form.handleConfirm}>
          Confirm
        </Button>
        <Text style={styles.hint}>
          The code may take a few minutes to arrive. Make sure to check your spam folder if you don't see it.
        </Text>
        {!isResendLocked && (
          <View>
            <Text style={styles.text}>Didn’t get your code?</Text>
            <Text style={styles.text}>
              {' You can '}
              <Text role="link" onPress={form.handleResendCode} style={styles.link}>
                Resend
              </Text>
              {' it or '}
              <Text role="link" onPress={form.handleChangeEmail} style={styles.link}>
                Change email
              </Text>
            </Text>
          </View>
        )}
      </View>
      <ErrorModal isVisible={form.dialog === 'attemptsOver'} onModalHide={form.handleCloseDialog} />
      <SuccessModal isVisible={form.dialog === 'success'} onModalHide={form.handleCloseDialog} />
      {form.recaptcha}
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  title: { fontWeight: Fonts.weight.bold, textAlign: 'center' },
  text: { lineHeight: 24, textAlign: 'center' },
  email: { fontWeight: Fonts.weight.bold },
  hint: { fontSize: Fonts.size.medium, lineHeight: 20, color: Colors.textTertiary, textAlign: 'center' },
  link: { color: Colors.linkText, textDecorationLine: 'underline' },
})
