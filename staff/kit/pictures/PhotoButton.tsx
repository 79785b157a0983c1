import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { getDefaultShadow } from '#/ui/shadow'
import { Touchable, type TouchableProps } from '#/ui/Touchable'

/** A small round button that lies over a photo. Its `style` says where. */
export const PhotoButton = ({ style, ...rest }: TouchableProps) => (
  <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} {...rest} style={[styles.circle, style]} />
)

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.white,
    ...getDefaultShadow(),
  },
})
