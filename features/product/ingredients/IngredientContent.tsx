import { StyleSheet, View } from 'react-native'
import { IngredientsStatus } from '#/app/statuses'
import { Colors, Fonts } from '#/app/theme'
import { AllergenIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'
import type { IngredientWord } from './ingredientMarkup'

/** One word of an ingredient text, in the colour of its status. */
export const IngredientContent = ({ item }: { item: IngredientWord }) => (
  <View style={styles.row}>
    <Text style={[styles.word, !item.isWordEnd && styles.capitalized, looks[item.approvalStatus]]}>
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
  row: { flexDirection: 'row', alignItems: 'center' },
  word: {
    color: Colors.title,
    fontSize: Fonts.size.base,
    lineHeight: 20,
    fontWeight: Fonts.weight.default,
  },
  capitalized: { textTransform: 'capitalize' },
  notApproved: { color: Colors.destructive, backgroundColor: Colors.notApprovedProductDetailBackground },
  notIdeal: { backgroundColor: Colors.notIdealProductDetailBackground },
  allergen: { padding: 3, borderRadius: 16, backgroundColor: Colors.allergenColor2 },
})

const looks: Partial<Record<IngredientsStatus, object>> = {
  [IngredientsStatus.notDudovAdizivad]: styles.notApproved,
  [IngredientsStatus.notIdeal]: styles.notIdeal,
}
