import { StyleSheet } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { ArrowDown } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  title: string
  /** How many of its items are ticked. */
  count: number
  /** Whether its sheet is open. */
  isShowingFacet: boolean
  onPress: () => void
}

/** The chip of a facet. */
export function FilterOption({ title, count, isShowingFacet, onPress }: Props) {
  const isActive = count > 0 || isShowingFacet

  return (
    <Touchable
      aria-expanded={isShowingFacet}
      onPress={onPress}
      style={[styles.chip, isActive && styles.activeChip]}
    >
      <Text maxFontSizeMultiplier={1.7} style={[styles.title, isActive && styles.activeTitle]}>
        {count > 0 ? `${title} (${count})` : title}
      </Text>
      <ArrowDown fill={isActive ? Colors.white : Colors.black} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  chip: {
    height: 16 + 16 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
  },
  activeChip: { borderColor: Colors.turquoise, backgroundColor: Colors.turquoise },
  title: { fontSize: Fonts.size.small, color: Colors.black },
  activeTitle: { color: Colors.white },
})
