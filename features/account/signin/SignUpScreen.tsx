import { useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { failureText } from '#/app/api/failureText'
import { platformName } from '#/app/platform/deviceInfo'
import { FormScreen } from '#/features/account/FormScreen'
import { useStartVerification } from '#/features/account/verification/useStartVerification'
import { UserProfile } from '#/ui/inputs/UserProfile'
import type { UserProfileFormValues } from '#/ui/inputs/useUserProfile'
import { Toast } from '#/ui/Toast'
import { useOnePress } from '#/ui/useOnePress'
import { useEmailAuthentication } from './useEmailAuthentication'

export function SignUpScreen() {
  const { register, loading, error, recaptcha } = useSignUpScreen()

  return (
    <FormScreen title="Sign up">
      <UserProfile
        withPassword
        verificationRequired
        submitButtonText="Get started"
        submitHandler={register}
        loading={loading}
        error={error}
      />
      {recaptcha}
    </FormScreen>
  )
}

const useSignUpScreen = () => {
  const [error, setError] = useState('')
  const [isSigningUp, setLoading] = useState(false)
  const once = useOnePress()
  const { startVerification, isBusy, recaptcha } = useStartVerification('signUp')
  const { login } = useEmailAuthentication({ setLoading, setError, startVerification })
  /** The address whose account exists already, when only the sign-in failed the last time. */
  const registeredEmail = useRef<string>(undefined)

  const register = async (values: UserProfileFormValues) => {
    const { firstname, lastname, zipcode, birthDate, phoneNumber, email, password = '' } = values
    const details = { firstname, lastname, zipcode, birthDate, phoneNumber, email, password }
    setLoading(true)
    setError('')
    try {
      if (email !== registeredEmail.current) {
        const json = { deviceType: platformName, ...details }
        await askServer(endpointSchema.auth.register, { json, as: 'app' })
        registeredEmail.current = email
        Toast('Account successfully created')
      }
      login(email, password)
    } catch (failure) {
      setLoading(false)
      setError(failureText(failure))
    }
  }

  return { register: once(register), loading: isSigningUp || isBusy, error, recaptcha }
}
