import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'

interface Props {
  label: string
  /** A second line under the label. */
  tooltip?: string
  value?: boolean
  onChange: (value: boolean) => void
  disabled?: boolean
  /** Off is an explicit no, in red. It is grey as long as nobody has decided. */
  withNegative?: boolean
}

/** Something of a record that is so or not. */
export const SwitchField = ({ disabled = false, withNegative = false, ...rest }: Props) => (
  <SwitchComponent
    {...rest}
    disabled={disabled}
    withNegative={withNegative}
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
