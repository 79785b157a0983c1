import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication'
import type { StyleProp, ViewStyle } from 'react-native'

export interface AppleSignInButtonProps {
  onPress: () => void
  /** Needs a size: the button has none of its own. */
  style?: StyleProp<ViewStyle>
}

/** Apple's own button, which reads itself to screen readers. iOS only. */
export const AppleSignInButton = (props: AppleSignInButtonProps) => (
  <AppleAuthenticationButton
    buttonType={AppleAuthenticationButtonType.CONTINUE}
    buttonStyle={AppleAuthenticationButtonStyle.BLACK}
    {...props}
  />
)
