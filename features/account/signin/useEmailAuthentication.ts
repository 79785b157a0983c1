import type { TokenResponse } from '#/app/api/replies'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { LoginType } from '#/app/session/loginType'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { postStoredAnswers } from '#/features/account/welcome/quizAnswers'
import { allergensSaved } from '#/features/product/allergens/allergenSaves'
import { useSignIn } from './useSignIn'

interface Host {
  setLoading: (isLoading: boolean) => void
  setError: (error: string) => void
  /** Called after the sign-in if the address is not verified yet. Without it, the home screen opens. */
  startVerification?: (email?: string, userId?: number) => void
}

const errorOf = (reason: string) =>
  reason === 'Bad credentials'
    ? 'Email or password was not recognized. Please try again.'
    : reason || 'Error during authentication'

/** Signs in by e-mail and password, and opens the next screen. */
export const useEmailAuthentication = ({ setLoading, setError, startVerification }: Host) => {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const signIn = useSignIn()

  const leadOn = ({ is_email_verified, email, profile_id }: TokenResponse) => {
    if (!navigation.isFocused()) return
    if (startVerification && !is_email_verified) startVerification(email, profile_id)
    else navigation.navigate('App', { screen: 'Explore' }, { pop: true })
  }

  const login = (email: string, password: string) => {
    // Saving a new account or password takes a while: people who have left the form are not signed in.
    if (!navigation.isFocused()) return setLoading(false)
    setLoading(true)
    setError('')
    signIn(LoginType.email, email, password, outcome => {
      setLoading(false)
      if (typeof outcome === 'string') {
        setError(errorOf(outcome))
        return
      }
      postStoredAnswers(() => dispatch(allergensSaved()))
      leadOn(outcome)
    })
  }

  return { login }
}
