import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '#/app/theme'
import { makeIcon } from '#/ui/icons/makeIcon'

interface Props {
  isSelected: boolean
  style?: StyleProp<ViewStyle>
}

/** Lies over an item while staff choose several, and shows whether it is among them. */
export const SelectionCover = ({ isSelected, style }: Props) => (
  <View pointerEvents="none" style={[styles.cover, isSelected ? styles.chosen : styles.veil, style]}>
    {isSelected ? <ChosenIcon /> : <NotChosenIcon />}
  </View>
)

const ring = 'M12 2.5A9.5 9.5 0 1 1 12 21.5A9.5 9.5 0 1 1 12 2.5Z'
/** Makes the mark visible on any picture. */
const ground = { d: ring, fill: Colors.white }
const NotChosenIcon = makeIcon({
  width: 24,
  height: 24,
  color: 'underReview',
  shapes: [ground],
  lines: [ring],
  lineWidth: 2,
})
const ChosenIcon = makeIcon({
  width: 24,
  height: 24,
  color: 'promocodeCopy',
  shapes: [ground, 'M12 7A5 5 0 1 1 12 17A5 5 0 1 1 12 7Z'],
  lines: [ring],
  lineWidth: 2,
})

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    padding: 3,
    borderWidth: 1,
    borderColor: Colors.transparent,
  },
  chosen: { borderColor: Colors.promocodeCopy },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.3)' },
})
