import { StyleSheet } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { TOUCH_SIZE } from '#/app/theme/hitSlop'
import { Touchable, type TouchableProps } from './Touchable'

/** The buttons of headers: a white circle around an icon. */
export const RoundButton = ({ style, ...rest }: TouchableProps) => (
  <Touchable hitSlop={Math.max(0, TOUCH_SIZE - diameter) / 2} {...rest} style={[styles.circle, style]} />
)

const diameter = 30 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  circle: {
    width: diameter,
    height: diameter,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: diameter / 2,
    backgroundColor: Colors.white,
  },
})
