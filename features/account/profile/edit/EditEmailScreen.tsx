import { useEffect, useState } from 'react'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { useSendVerificationCode } from '#/features/account/verification/useSendVerificationCode'
import { emailInputProps } from '#/ui/inputs/emailInputProps'
import { emailRegex } from '#/ui/inputs/emailRegex'
import { InputOutline } from '#/ui/inputs/InputOutline'
import { useInputOutline } from '#/ui/inputs/useInputOutline'
import { useGuardedRequest } from '#/ui/useGuardedRequest'
import { AccountEditor } from './AccountEditor'
import { useUpdateProfile } from './useUpdateProfile'

const emailFault = (email: string, isChanged: boolean) => {
  if (!emailRegex.test(email)) return 'Please enter a valid email address'
  if (!isChanged) return 'Your email address hasn’t changed'
}

export function EditEmailScreen() {
  const { updateProfile, isChanged, error, profile, isFetching } = useUpdateProfile()
  const { inputRef, inputError, setInputError } = useInputOutline()
  const { isBusy, send, recaptcha } = useGuardedRequest()
  const { sendCode } = useSendVerificationCode()

  const isAccountVerified = useAppSelector(rootSelectors.getIsEmailVerified)
  const [shownEmail, setShownEmail] = useState(profile.email)
  useEffect(() => setShownEmail(profile.email), [profile.email])
  const isVerified = isAccountVerified && shownEmail === profile.email

  const handleChange = (text?: string) => {
    if (!text) return
    setShownEmail(text)
    setInputError(undefined)
  }

  const save = async () => {
    if (!inputRef.current) return
    const email = inputRef.current.getValue()
    inputRef.current.blur()
    const fault = emailFault(email, isChanged('email', email))
    if (fault) {
      setInputError(fault)
      return
    }
    await send(token => updateProfile({ email, sendEmailVerification: address => sendCode(address, token) }))
  }

  return (
    <>
      <AccountEditor title="Email" isFetching={isFetching} loading={isBusy} error={error} onSave={save}>
        <InputOutline
          {...emailInputProps}
          ref={inputRef}
          placeholder="Email"
          initialValue={shownEmail}
          error={inputError}
          onChangeText={handleChange}
          infoAssistiveText={isVerified ? 'Verified' : 'Verification required'}
          infoAssistiveBackgroundColor={isVerified ? Colors.turquoise : Colors.destructive}
        />
      </AccountEditor>
      {recaptcha}
    </>
  )
}
