import { StyleSheet, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'
import { ErrorText } from './ErrorText'
import { emailInputProps } from './emailInputProps'
import { FIELD_GAP } from './fieldGap'
import { InputOutline } from './InputOutline'
import { NameInputs } from './NameInputs'
import { PasswordForm } from './PasswordForm'
import { PhoneInput } from './PhoneInput'
import { ResetPasswordEmail } from './ResetPasswordEmail'
import { type UserProfileFormValues, useUserProfile } from './useUserProfile'
import { ZipCodeInput } from './ZipCodeInput'

interface Profile {
  firstname?: string | null
  lastname?: string | null
  email?: string | null
  zipcode?: string | null
  phoneNumber?: string | null
  deviceType?: string | null
}

interface Props {
  /** Checks only the e-mail, and that only if there is one. */
  allOptional?: boolean
  withPassword?: boolean
  verificationRequired?: boolean
  shouldShowResetPasswordLink?: boolean
  /** Fills the fields. */
  profile?: Profile
  submitButtonText?: string
  loading?: boolean
  /** A message about the whole form. */
  error?: string | null
  submitHandler: (values: UserProfileFormValues) => unknown
  /** Called whenever people change a text. */
  onTyped?: () => void
}

/** The details of an account, for signing up and for editing a user. */
export function UserProfile(props: Props) {
  const { profile, allOptional, withPassword } = props
  const form = useUserProfile(props)
  /** Outlined fields also report that people enter them, without a text. */
  const reportTyped = (text?: string) => text !== undefined && props.onTyped?.()

  return (
    <View role="form" style={styles.form}>
      <NameInputs names={form.names} profile={profile} onChangeText={reportTyped} />
      <InputOutline
        {...emailInputProps}
        ref={form.emailRef}
        placeholder="Email"
        initialValue={profile?.email}
        error={form.emailError}
        onChangeText={text => {
          form.setEmailError(undefined)
          reportTyped(text)
        }}
        infoAssistiveText={props.verificationRequired ? 'Verification required' : undefined}
      />
      <ZipCodeInput
        ref={form.zipCodeRef}
        zipCountryRef={form.zipCountryRef}
        initialValue={profile?.zipcode}
        error={form.zipCodeError}
        onChangeText={text => {
          form.setZipCodeError(undefined)
          reportTyped(text)
        }}
        assistiveText="Optional"
      />
      <PhoneInput
        ref={form.phoneNumberRef}
        initialValue={profile?.phoneNumber}
        error={form.phoneError}
        onChangeText={() => {
          form.setPhoneError(undefined)
          props.onTyped?.()
        }}
        assistiveText={allOptional ? undefined : 'Optional'}
      />
      {withPassword ? (
        <PasswordForm
          ref={form.passwordRef}
          passwordError={form.passwordError}
          confirmPasswordRef={form.confirmPasswordRef}
          confirmPasswordError={form.confirmPasswordError}
          clearPasswordError={form.clearPasswordError}
        />
      ) : null}
      {props.shouldShowResetPasswordLink ? <ResetPasswordEmail profile={profile} /> : null}
      <ErrorText data={props.error} />
      <Button loading={form.loading} onPress={form.handleSubmit} textStyle={styles.submitText}>
        {props.submitButtonText}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: FIELD_GAP, paddingTop: 10 * Fonts.fontScale },
  submitText: { fontWeight: Fonts.weight.semiBold },
})
