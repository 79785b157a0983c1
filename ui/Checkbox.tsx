import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { CheckedIcon } from './icons'

/** Only shows a state: the row or button around it takes the press. */
export const Checkbox = ({ isChecked }: { isChecked: boolean }) => (
  <View style={[styles.box, isChecked && styles.checked]}>{isChecked && <CheckedIcon />}</View>
)

const styles = StyleSheet.create({
  box: {
    width: 20 * Fonts.fontScale,
    height: 20 * Fonts.fontScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 3.5,
    borderColor: Colors.primaryBorder,
  },
  checked: { borderColor: Colors.turquoise, backgroundColor: Colors.turquoise },
})
