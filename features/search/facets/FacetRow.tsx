import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { capitalizeWords } from '#/app/text'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Checkbox } from '#/ui/Checkbox'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { ALLERGENS, type MappedAggregationItem } from './facets'

/** Height of items and headings alike, so that the list never has to measure them. */
export const FACET_ROW_HEIGHT = 50 + 10 * Fonts.fontScale

interface RowProps {
  item: MappedAggregationItem
  /** Type of the facet. */
  type: string
  isChecked: boolean
  onToggle: (key: string) => void
}

/** Memoised, so that a list of hundreds renders only the row whose tick has changed. */
export const FacetRow = memo(({ item: { key, value }, type, isChecked, onToggle }: RowProps) => (
  <Touchable role="checkbox" aria-checked={isChecked} onPress={() => onToggle(key)} style={styles.row}>
    <Checkbox isChecked={isChecked} />
    <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.name}>
      {type === 'Category' || type === 'Ingredient' ? capitalizeWords(key) : key}
    </Text>
    {type !== ALLERGENS && (
      <Text maxFontSizeMultiplier={1.5} style={styles.value}>
        {value}
      </Text>
    )}
  </Touchable>
))

interface HeadingProps {
  title: string
  /** Takes all ticks away. */
  onClear?: () => void
  canClear: boolean
}

export const FacetHeading = ({ title, onClear, canClear }: HeadingProps) => (
  <View style={styles.heading}>
    <Text role="heading" maxFontSizeMultiplier={1.5} style={styles.title}>
      {title}
    </Text>
    {onClear && (
      <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} disabled={!canClear} onPress={onClear}>
        <Text maxFontSizeMultiplier={1.5} style={[styles.clear, !canClear && styles.nothingToClear]}>
          Clear all
        </Text>
      </Touchable>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    height: FACET_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.primaryBorder,
  },
  name: { flex: 1 },
  value: { color: Colors.textSecondary },
  heading: {
    height: FACET_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingBottom: 10,
  },
  title: { color: Colors.textSecondary, fontWeight: Fonts.weight.semiBold },
  clear: { textDecorationLine: 'underline' },
  nothingToClear: { color: Colors.dimGray },
})
