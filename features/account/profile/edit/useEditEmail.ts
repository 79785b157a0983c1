import { useSendVerificationCode } from '#/features/account/verification/useSendVerificationCode'
import { emailRegex } from '#/ui/inputs/emailRegex'
import { useInputOutline } from '#/ui/inputs/useInputOutline'
import { useGuardedRequest } from '#/ui/useGuardedRequest'
import { useUpdateProfile } from './useUpdateProfile'

const emailFault = (email: string, current: string | null) => {
  if (!emailRegex.test(email)) return 'Please enter a valid email address'
  if (email === current) return 'Your email address hasn’t changed'
}

export const useEditEmail = () => {
  const { updateProfile, error, profile } = useUpdateProfile()
  const { inputRef: emailRef, inputError: emailError, setInputError: setEmailError } = useInputOutline()
  const { isBusy, send, recaptcha } = useGuardedRequest()
  const { sendCode } = useSendVerificationCode()

  const handleSubmit = async () => {
    if (!emailRef.current) return
    const email = emailRef.current.getValue()
    emailRef.current.blur()
    const fault = emailFault(email, profile.email)
    if (fault) {
      setEmailError(fault)
      return
    }
    await send(token => updateProfile({ email, sendEmailVerification: address => sendCode(address, token) }))
  }

  return {
    error,
    loading: isBusy,
    isFetchingDetails: profile.isFetchingDetails,
    handleSubmit,
    recaptcha,
    email: profile.email,
    emailRef,
    emailError,
    setEmailError,
  }
}
