import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { useSendSupportEmail } from '#/features/account/profile/useSendSupportEmail'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { FormScroll } from '#/ui/FormScroll'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { emailInputProps } from '#/ui/inputs/emailInputProps'
import { FIELD_GAP } from '#/ui/inputs/fieldGap'
import { InputOutline } from '#/ui/inputs/InputOutline'
import { PasswordForm } from '#/ui/inputs/PasswordForm'
import { Text } from '#/ui/Text'
import { Divider } from './Divider'
import { CODE_LENGTH, useResetPassword } from './useResetPassword'

type Form = ReturnType<typeof useResetPassword>

/** Gives people who forgot their password a new one. */
export function ResetPasswordScreen() {
  const sendSupportEmail = useSendSupportEmail()
  const form = useResetPassword()
  const Step = steps[form.step]

  return (
    <BaseStyle safeEdges={['bottom']} style={styles.screen}>
      <FormScroll contentContainerStyle={styles.content}>
        <Step {...form} />
      </FormScroll>
      <View style={styles.support}>
        <Text style={styles.question}>Can't access your account?</Text>
        <Text role="link" onPress={sendSupportEmail} style={styles.link}>
          Contact Support
        </Text>
      </View>
      {form.recaptcha}
    </BaseStyle>
  )
}

const RequestCode = (form: Form) => (
  <>
    <View role="form" style={styles.form}>
      <Text style={styles.text}>Enter the email address associated with your account.</Text>
      <InputOutline
        {...emailInputProps}
        ref={form.inputRef}
        placeholder="Email"
        editable={!form.loading}
        error={form.error}
        onChangeText={() => form.setError(undefined)}
      />
      <Button loading={form.loading} disabled={form.isBusy} onPress={form.handleSubmitFirstStep}>
        Request Recovery Code
      </Button>
    </View>
    <Divider text="OR" />
    <View role="form" style={styles.form}>
      <Text style={styles.text}>Already have recovery code?</Text>
      <InputOutline
        {...emailInputProps}
        ref={form.hasCodeEmailRef}
        placeholder="Email"
        editable={!form.hasCodeLoading}
        error={form.hasCodeEmailError}
        onChangeText={() => form.setHasCodeEmailError(undefined)}
      />
      <CodeInput
        ref={form.hasCodeCodeRef}
        editable={!form.hasCodeLoading}
        error={form.hasCodeCodeError}
        onChangeText={() => form.setHasCodeCodeError(undefined)}
      />
      <Button
        loading={form.hasCodeLoading}
        disabled={form.isBusy}
        onPress={form.handleValidateFirstStepAndGoToThird}
      >
        Confirm Code
      </Button>
    </View>
  </>
)

const EnterCode = (form: Form) => (
  <View role="form" style={styles.form}>
    <Text style={styles.text}>
      We just sent a password reset code to the email address associated with this account. Please enter the
      code to reset your password.
    </Text>
    <CodeInput
      ref={form.inputRef}
      editable={!form.loading}
      error={form.error}
      onChangeText={() => form.setError(undefined)}
    />
    <Button loading={form.loading} onPress={form.handleSubmitSecondStep}>
      Confirm Code
    </Button>
  </View>
)

const ChoosePassword = (form: Form) => (
  <View role="form" style={styles.form}>
    <Text style={styles.text}>Set new password for your account.</Text>
    <PasswordForm
      ref={form.passwordRef}
      passwordError={form.passwordError}
      confirmPasswordRef={form.confirmPasswordRef}
      confirmPasswordError={form.confirmPasswordError}
      clearPasswordError={form.clearPasswordError}
    />
    <Button loading={form.loading} onPress={form.handleSubmitThirdStep}>
      Update Password and Login
    </Button>
    <ErrorText data={form.error} />
  </View>
)

const steps = { 1: RequestCode, 2: EnterCode, 3: ChoosePassword }

const CodeInput = (props: ComponentProps<typeof InputOutline>) => (
  <InputOutline
    {...props}
    placeholder="Code"
    keyboardType="number-pad"
    autoComplete="one-time-code"
    characterCount={CODE_LENGTH}
  />
)

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  content: { padding: 24 },
  form: { gap: FIELD_GAP },
  text: { lineHeight: 24 },
  support: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 24 },
  question: { textAlign: 'center' },
  link: { color: Colors.linkText, textDecorationLine: 'underline' },
})
