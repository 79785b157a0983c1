import { askBrowserSignIn } from './browserSignIn'
import type { GoogleCredential, GoogleSignInObstacle } from './googleSignIn'

export type { GoogleCredential, GoogleSignInObstacle } from './googleSignIn'

export const googleSignInObstacle = (_error: unknown): GoogleSignInObstacle | null => null

export const signInWithGoogle = async (): Promise<GoogleCredential | null> => {
  const name = await askBrowserSignIn('google')
  return name === null ? null : { idToken: `google:${name}`, userId: name, email: `${name}@example.com` }
}
