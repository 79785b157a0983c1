import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Colors, Fonts } from '#/app/theme'
import { FormScreen } from '#/features/account/FormScreen'
import { Button } from '#/ui/Button'
import { ErrorText } from '#/ui/inputs/ErrorText'
import { emailInputProps } from '#/ui/inputs/emailInputProps'
import { FIELD_GAP } from '#/ui/inputs/fieldGap'
import { InputOutline } from '#/ui/inputs/InputOutline'
import { PasswordInputOutline } from '#/ui/inputs/PasswordInputOutline'
import { Text } from '#/ui/Text'
import { Divider } from './Divider'
import { LoginServices } from './LoginServices'
import { useSignInScreen } from './useSignInScreen'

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

const styles = StyleSheet.create({
  form: { gap: FIELD_GAP, paddingTop: 10 * Fonts.fontScale },
  link: { alignSelf: 'flex-end', color: Colors.linkText, textDecorationLine: 'underline' },
})
