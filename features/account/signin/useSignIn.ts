import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { getAuthActions, type SignInRequest } from '#/app/session/auth'
import { authenticate, type SignInOutcome } from '#/app/session/authenticate'
import type { LoginType } from '#/app/session/loginType'
import { AUTH_GET } from '#/app/store/actionTypes'
import { useAction } from '#/app/store/useAction'
import { watch } from '#/app/store/watch'

/** What the login screen says when a sign-in failed for this reason, which may be empty. */
export const authenticationError = (reason: string) =>
  reason ? `Error during authentication: ${reason}` : 'Error during authentication.'

type TellOutcome = (outcome: SignInOutcome) => void

/** The caller that waits for the current sign-in. There is only one: a newer sign-in replaces it. */
let tellOutcome: TellOutcome | undefined

/** Tells the caller if a sign-in ends without tokens. Otherwise its screen would stay busy. */
function* tellOfSilentEnd() {
  tellOutcome?.('')
  tellOutcome = undefined
}

export const signInWatchers = [watch(AUTH_GET.FAILURE, tellOfSilentEnd)]

/**
 * Signs in and tells `onDone` the outcome, once: the token answer, or the text of the failure, which may be
 * empty. `password` is the provider's user id for every kind but "email".
 */
export const useSignIn = () => {
  const navigation = useAppNavigation()
  const sendRequest = useAction(getAuthActions.request)

  return (loginType: LoginType, userName: string, password: string, onDone: TellOutcome) => {
    const requestSignIn = (...[type, data, callback]: Parameters<typeof getAuthActions.request>) => {
      tellOutcome = onDone
      const finish: SignInRequest['callback'] = outcome => {
        tellOutcome = undefined
        return callback?.(outcome)
      }
      sendRequest(type, data, finish)
    }
    return authenticate(requestSignIn, navigation, loginType, userName, password, onDone)
  }
}
