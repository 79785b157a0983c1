import { StyleSheet } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'

interface Props {
  value: boolean
  onChange: (isApprovedOnly: boolean) => void
}

/** Leaves out products that are not approved. */
export const ApprovedSwitch = ({ value, onChange }: Props) => (
  <SwitchComponent
    label="Tovin Approved"
    withNegative={false}
    value={value}
    onChange={onChange}
    containerStyle={styles.row}
    labelTextStyle={styles.label}
  />
)

const styles = StyleSheet.create({
  /** The switch stands before its label. */
  row: { flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 10, backgroundColor: 'transparent' },
  label: { color: Colors.textSecondary, fontSize: Fonts.size.medium },
})
