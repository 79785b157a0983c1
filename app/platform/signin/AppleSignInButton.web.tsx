import { Pressable } from 'react-native'
import type { AppleSignInButtonProps } from './AppleSignInButton'

export type { AppleSignInButtonProps } from './AppleSignInButton'

export const AppleSignInButton = (props: AppleSignInButtonProps) => (
  <Pressable role="button" aria-label="Continue with Apple" {...props} />
)
