import { StackActions, useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { ArrowIcon } from './icons'
import { RoundButton } from './RoundButton'

interface Props {
  style?: StyleProp<ViewStyle>
  /** Lies over the top left corner of a screen without a header. */
  isFloating?: boolean
  disabled?: boolean
  /** Called instead of going back. */
  onClick?: () => void
  /** Degrees by which the arrow is turned. */
  rotate?: number
  /** The screen to open when there is none to go back to. */
  defaultNavScreen?: string
}

export function GoBackButton({
  style,
  isFloating,
  disabled,
  onClick,
  rotate,
  defaultNavScreen = 'ExploreHome',
}: Props) {
  const navigation = useNavigation()

  const goBack = () => {
    if (onClick) onClick()
    else if (navigation.canGoBack()) navigation.goBack()
    else navigation.dispatch(StackActions.replace(defaultNavScreen))
  }

  return (
    <RoundButton
      aria-label="Go back"
      disabled={disabled}
      onPress={goBack}
      style={[isFloating && styles.floating, style]}
    >
      <ArrowIcon
        width={40 * Fonts.fontScale}
        height={40 * Fonts.fontScale}
        fill={Colors.textTertiary}
        rotate={rotate}
      />
    </RoundButton>
  )
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 8, left: 22, borderWidth: 1, borderColor: Colors.primaryBorder },
})
