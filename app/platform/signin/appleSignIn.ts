import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication'
import { Platform } from 'react-native'

export interface AppleCredential {
  /** Empty when Apple does not vouch for the person. */
  identityToken: string
  user: string
}

export const isAppleSignInAvailable = Platform.OS === 'ios'

const isCancel = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED'

/** Null when the person cancels. */
export const signInWithApple = async (): Promise<AppleCredential | null> => {
  try {
    const { identityToken, user } = await signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL] })
    const state = await getCredentialStateAsync(user)
    const isAuthorized = state === AppleAuthenticationCredentialState.AUTHORIZED
    return { identityToken: (isAuthorized && identityToken) || '', user }
  } catch (error) {
    if (isCancel(error)) return null
    throw error
  }
}
