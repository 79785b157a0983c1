import { StyleSheet, View } from 'react-native'
import { IngredientsStatus } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { AllergenIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'
import type { IngredientWord } from './ingredientMarkup'

/** A name of this length may be wider than a small phone. */
const LONG_NAME = 24 / Fonts.fontScale
const isLong = (name: string) => name.length >= LONG_NAME

/** One word of an ingredient text, in the colour of its status. A long one breaks where its parts meet. */
export function IngredientContent({ item }: { item: IngredientWord }) {
  if (!isLong(item.name)) return <Word item={item} />

  const parts = item.name.split(/(?<=[-/])/)
  const inner = { ...item, hasAllergen: false, withComa: false, noSpace: true }
  return (
    <View style={styles.parts}>
      {parts.map((name, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: parts may repeat
        <Word key={index} item={{ ...(index < parts.length - 1 ? inner : item), name }} />
      ))}
    </View>
  )
}

const Word = ({ item }: { item: IngredientWord }) => (
  <View style={styles.row}>
    <Text
      style={[
        styles.word,
        isLong(item.name) && styles.long,
        !item.isWordEnd && styles.capitalized,
        looks[item.approvalStatus],
      ]}
    >
      {item.name}
    </Text>
    {item.hasAllergen && (
      <View style={styles.allergen}>
        <AllergenIcon width={13} height={13} />
      </View>
    )}
    {item.withComa && <Text style={styles.word}>,</Text>}
    {!item.noSpace && (
      <Text
        style={[
          styles.word,
          item.notIdealSpace && styles.notIdeal,
          item.notApprovedSpace && styles.notApproved,
        ]}
      >
        {' '}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  word: {
    color: Colors.title,
    fontSize: Fonts.size.base,
    lineHeight: 20,
    fontWeight: Fonts.weight.default,
  },
  long: { flexShrink: 1, minWidth: 0 },
  capitalized: { textTransform: 'capitalize' },
  notApproved: { color: Colors.destructive, backgroundColor: Colors.notApprovedProductDetailBackground },
  notIdeal: { backgroundColor: Colors.notIdealProductDetailBackground },
  allergen: { padding: 3, borderRadius: 16, backgroundColor: Colors.allergenColor2 },
})

const looks: Partial<Record<IngredientsStatus, object>> = {
  [IngredientsStatus.notDudovAdizivad]: styles.notApproved,
  [IngredientsStatus.notIdeal]: styles.notIdeal,
}
