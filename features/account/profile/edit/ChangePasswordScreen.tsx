import { useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'
import { PasswordForm } from '#/ui/inputs/PasswordForm'
import { PasswordInputOutline } from '#/ui/inputs/PasswordInputOutline'
import { passwordFault } from '#/ui/inputs/passwordFaults'
import { useInputOutline } from '#/ui/inputs/useInputOutline'
import { usePasswordForm } from '#/ui/inputs/usePasswordForm'
import { Toast } from '#/ui/Toast'
import { useGuardedRequest } from '#/ui/useGuardedRequest'
import { useTellFailure } from '#/ui/useTellFailure'
import { AccountEditor } from './AccountEditor'

export function ChangePasswordScreen() {
  const { current, next, ...form } = useChangePassword()

  return (
    <>
      <AccountEditor
        title="Change Password"
        loading={form.loading}
        error={form.error}
        onSave={form.updatePassword}
      >
        <PasswordInputOutline
          ref={current.inputRef}
          placeholder="Current Password"
          passwordError={current.inputError}
          onChangeText={() => current.setInputError(undefined)}
        />
        <PasswordForm
          ref={next.passwordRef}
          passwordPlaceholder="New Password"
          passwordError={next.passwordError}
          confirmPasswordRef={next.confirmPasswordRef}
          confirmPasswordPlaceholder="Confirm Password"
          confirmPasswordError={next.confirmPasswordError}
          clearPasswordError={next.clearPasswordError}
        />
      </AccountEditor>
      {form.recaptcha}
    </>
  )
}

const useChangePassword = () => {
  const closeScreen = useCloseScreen()
  const { isBusy, send, recaptcha } = useGuardedRequest()
  const current = useInputOutline()
  const { checkInvalidPasswords, ...next } = usePasswordForm()
  const [error, setError] = useState<string>()
  const attempt = useTellFailure(setError)

  const updatePassword = async () => {
    const currentPassword = current.inputRef.current?.getValue() ?? ''
    const newPassword = next.passwordRef.current?.getValue() ?? ''
    const fault = passwordFault(currentPassword)
    current.setInputError(fault)
    if (fault || checkInvalidPasswords()) return
    await send(token =>
      attempt(async () => {
        const json = { currentPassword, newPassword, recaptcha: token }
        await askServer(endpointSchema.auth['profile/password/change'], { json })
        Toast('Your password has been successfully updated.')
        closeScreen()
      }),
    )
  }

  return { current, next, error, loading: isBusy, updatePassword, recaptcha }
}
