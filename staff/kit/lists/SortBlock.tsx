import { StyleSheet, View } from 'react-native'
import type { SortPickerItem } from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { PickerSelect } from './PickerSelect'

export interface SortProps {
  sortHeaderText?: string
  sortValues: readonly SortPickerItem[]
  sortType: string
  /** Stores the picked key and loads the list by it. */
  handleSort: (value: string) => void
}

/** The order of a list under its caption, at the right end of a bar. */
export const SortBlock = ({
  sortHeaderText = 'Sorted by',
  sortValues,
  sortType,
  handleSort,
  disabled,
}: SortProps & { disabled: boolean }) => (
  <View style={styles.block}>
    <Text style={styles.caption}>{sortHeaderText}</Text>
    <PickerSelect
      name={sortHeaderText}
      items={sortValues}
      value={sortType}
      onValueChange={handleSort}
      disabled={disabled}
    />
  </View>
)

const styles = StyleSheet.create({
  block: { marginLeft: 'auto', alignItems: 'flex-end' },
  caption: { fontSize: Fonts.size.small, color: Colors.textTertiary },
})
