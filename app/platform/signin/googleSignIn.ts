import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin'
import { settings } from '#/app/platform/settings'

export interface GoogleCredential {
  /** Empty when Google does not vouch for the person. */
  idToken: string
  userId: string
  email: string
}

/** Known reasons for a failed sign-in with Google. Other failures only have a message. */
export type GoogleSignInObstacle = 'inProgress' | 'noPlayServices'

export const googleSignInObstacle = (error: unknown): GoogleSignInObstacle | null => {
  if (!isErrorWithCode(error)) return null
  if (error.code === statusCodes.IN_PROGRESS) return 'inProgress'
  return error.code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE ? 'noPlayServices' : null
}

/** Null when the person cancels. */
export const signInWithGoogle = async (): Promise<GoogleCredential | null> => {
  GoogleSignin.configure({ scopes: ['profile', 'email'], webClientId: settings.GOOGLE_WEBCLIENT_ID })
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true })
  // Otherwise Google signs the last person in again, unasked.
  await GoogleSignin.signOut()
  const { data } = await GoogleSignin.signIn()
  return data && { idToken: data.idToken ?? '', userId: data.user.id, email: data.user.email }
}
