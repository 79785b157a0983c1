import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Colors, Fonts } from '#/app/theme'
import { FormScreen } from '#/features/account/FormScreen'
import { useStartVerification } from '#/features/account/verification/useStartVerification'
import { Button } from '#/ui/Button'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { emailInputProps } from '#/ui/inputs/emailInputProps'
import { emailRegex } from '#/ui/inputs/emailRegex'
import { FIELD_GAP } from '#/ui/inputs/fieldGap'
import { InputOutline } from '#/ui/inputs/InputOutline'
import { PasswordInputOutline } from '#/ui/inputs/PasswordInputOutline'
import { useInputOutline } from '#/ui/inputs/useInputOutline'
import { Text } from '#/ui/Text'
import { Divider } from './Divider'
import { LoginServices } from './LoginServices'
import { useEmailAuthentication } from './useEmailAuthentication'

export function SignInScreen() {
  const navigation = useAppNavigation<'SignIn'>()
  const form = useSignInScreen()

  return (
    <FormScreen title="Sign in">
      <View role="form" style={styles.form}>
        <InputOutline
          {...emailInputProps}
          ref={form.emailRef}
          placeholder="Email"
          error={form.emailError}
          onChangeText={() => form.setEmailError(undefined)}
        />
        <PasswordInputOutline
          ref={form.passwordRef}
          passwordError={form.passwordError}
          onChangeText={() => form.setPasswordError(undefined)}
        />
        <Text role="link" onPress={() => navigation.navigate('ResetPassword')} style={styles.link}>
          Forgot Password?
        </Text>
        <ErrorText data={form.error} />
        <Button loading={form.loading} onPress={form.handleSubmit}>
          Get Started
        </Button>
      </View>
      <Divider text="or sign in with" />
      <LoginServices
        servicesOnly
        setError={form.setError}
        setLoading={form.setLoading}
        loading={form.loading}
      />
      {form.recaptcha}
    </FormScreen>
  )
}

const passwordFault = (password: string) => {
  if (!password) return 'Please specify password'
  return password.length < 3 ? 'Password should contain at least 3 symbols' : undefined
}

const useSignInScreen = () => {
  const { inputRef: emailRef, inputError: emailError, setInputError: setEmailError } = useInputOutline()
  const {
    inputRef: passwordRef,
    inputError: passwordError,
    setInputError: setPasswordError,
  } = useInputOutline()
  const [error, setError] = useState('')
  const [isSigningIn, setLoading] = useState(false)
  const { startVerification, isBusy, recaptcha } = useStartVerification('login')
  const { login } = useEmailAuthentication({ setLoading, setError, startVerification })

  const handleSubmit = () => {
    const email = emailRef.current?.getValue() ?? ''
    const password = passwordRef.current?.getValue() ?? ''
    emailRef.current?.blur()
    passwordRef.current?.blur()

    const isEmail = emailRegex.test(email)
    const fault = passwordFault(password)
    setEmailError(isEmail ? undefined : 'Please enter a valid email address')
    setPasswordError(fault)
    if (isEmail && !fault) login(email, password)
  }

  return {
    emailRef,
    emailError,
    setEmailError,
    passwordRef,
    passwordError,
    setPasswordError,
    error,
    setError,
    loading: isSigningIn || isBusy,
    setLoading,
    handleSubmit,
    recaptcha,
  }
}

const styles = StyleSheet.create({
  form: { gap: FIELD_GAP, paddingTop: 10 * Fonts.fontScale },
  link: { alignSelf: 'flex-end', color: Colors.linkText, textDecorationLine: 'underline' },
})
