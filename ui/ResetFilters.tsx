import { StyleSheet } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Button } from './Button'

interface Props {
  disabled: boolean
  onPress: () => void
}

export const ResetFilters = ({ disabled, onPress }: Props) => (
  <Button
    link
    disabled={disabled}
    hitSlop={HALF_WAY_TO_NEIGHBOURS}
    onPress={onPress}
    btnStyle={styles.button}
    textStyle={[styles.text, disabled && styles.disabled]}
  >
    Reset Filters
  </Button>
)

/** They stand above and below, 12 away. */
const HALF_WAY_TO_NEIGHBOURS = { top: 6, bottom: 6 }

const styles = StyleSheet.create({
  button: { width: 'auto', paddingHorizontal: 0, opacity: 1 },
  text: { fontSize: Fonts.size.small, color: Colors.turquoise },
  disabled: { color: Colors.dimGray },
})
