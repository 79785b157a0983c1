import { useState } from 'react'
import { apiClient, Methods } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'
import { usePasswordForm } from '#/ui/inputs/usePasswordForm'
import { Toast } from '#/ui/Toast'
import { useGuardedRequest } from '#/ui/useGuardedRequest'
import { useTellFailure } from '#/ui/useTellFailure'
import { useCurrentPasswordForm } from './useCurrentPasswordForm'

const requestChange = async (fields: { currentPassword?: string; newPassword?: string; recaptcha: string }) =>
  apiClient.call<ServerReply>(endpointSchema.auth['profile/password/change'], {
    ...(await headerRestJson(Methods.POST)),
    body: JSON.stringify(fields),
  })

export const useChangePassword = () => {
  const closeScreen = useCloseScreen()
  const { isBusy, send, recaptcha } = useGuardedRequest()
  const { checkInvalidCurrentPassword, ...currentPasswordForm } = useCurrentPasswordForm()
  const { checkInvalidPasswords, ...passwordForm } = usePasswordForm()
  const [error, setError] = useState<string>()
  const tellFailure = useTellFailure(setError)

  const updatePassword = async () => {
    if (checkInvalidCurrentPassword() || checkInvalidPasswords()) return
    const currentPassword = currentPasswordForm.currentPasswordRef.current?.getValue()
    const newPassword = passwordForm.passwordRef.current?.getValue()
    await send(recaptcha =>
      tellFailure(async () => {
        const reply = await requestChange({ currentPassword, newPassword, recaptcha })
        if (!succeeded(reply)) throw reply
        Toast('Your password has been successfully updated.')
        closeScreen()
      }),
    )
  }

  return { error, loading: isBusy, updatePassword, recaptcha, ...currentPasswordForm, ...passwordForm }
}
