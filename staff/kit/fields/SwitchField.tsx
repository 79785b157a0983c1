import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'

interface Props {
  label: string
  value?: boolean
  onChange: (value: boolean) => void
  disabled?: boolean
}

/** Something of a record that is so or not. */
export const SwitchField = ({ disabled = false, ...rest }: Props) => (
  <SwitchComponent
    {...rest}
    disabled={disabled}
    withNegative={false}
    containerStyle={[styles.row, disabled && styles.disabled]}
  />
)

const styles = StyleSheet.create({
  row: {
    paddingVertical: 14,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.baseLight,
  },
  disabled: { borderBottomColor: Colors.white, backgroundColor: Colors.baseLight },
})
