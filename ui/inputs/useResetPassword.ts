import { apiClient, Methods } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { authBasic, contentType } from '#/app/api/headers'
import { GENERAL_FAILURE, type ServerReply, succeeded } from '#/app/api/replies'
import { useRecaptcha } from '#/app/platform/useRecaptcha'
import { Toast } from '#/ui/Toast'

/** E-mails somebody a code for a new password. */
export function useResetPassword() {
  const { withToken, recaptcha } = useRecaptcha()

  const getVerificationCode = (email: string, deviceType: string) =>
    withToken(async token => {
      try {
        const reply = await apiClient.call<ServerReply>(
          endpointSchema.auth.resetPassword,
          {
            method: Methods.POST,
            headers: { ...authBasic(), ...contentType() },
            body: JSON.stringify({ deviceType, email, recaptcha: token }),
          },
          false,
        )
        if (succeeded(reply)) Toast(`Reset password code is sent to ${email} email`)
      } catch {
        Toast(GENERAL_FAILURE)
      }
    })

  return { getVerificationCode, recaptcha }
}
