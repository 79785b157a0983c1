import type { AppleCredential } from './appleSignIn'
import { askBrowserSignIn } from './browserSignIn'

export type { AppleCredential } from './appleSignIn'

export const isAppleSignInAvailable = true

export const signInWithApple = async (): Promise<AppleCredential | null> => {
  const name = await askBrowserSignIn('apple')
  return name === null ? null : { identityToken: `apple:${name}`, user: name }
}
