import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { getDefaultShadow } from '#/ui/shadow'
import { FilterDropdown, type FilterProps } from './FilterDropdown'
import { SortBlock, type SortProps } from './SortBlock'

interface Props {
  /** What the list shows while the switch is on. */
  label: string
  isOn: boolean
  onSwitch: (isOn: boolean) => void
  sort?: SortProps
  filter?: FilterProps
  /** Disables the controls while the list is loading. */
  isLoading: boolean
}

/** The bar between the header of a staff list and its rows. */
export const SubHeader = ({ label, isOn, onSwitch, sort, filter, isLoading }: Props) => (
  <>
    <View style={styles.bar}>
      <View style={styles.row}>
        <SwitchComponent
          label={label}
          value={isOn}
          onChange={onSwitch}
          disabled={isLoading}
          containerStyle={styles.switch}
        />
        {sort && <SortBlock {...sort} disabled={isLoading} />}
      </View>
      {filter && (
        <View style={styles.row}>
          <FilterDropdown {...filter} disabled={isLoading} />
        </View>
      )}
    </View>
    <InternetConnectionModal />
  </>
)

const styles = StyleSheet.create({
  bar: { paddingVertical: 8, backgroundColor: Colors.white, ...getDefaultShadow() },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  /** The switch stands before its label. */
  switch: { flexShrink: 1, flexDirection: 'row-reverse', justifyContent: 'flex-end', gap: 10 },
})
