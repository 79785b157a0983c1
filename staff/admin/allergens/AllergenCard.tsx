import { StyleSheet, View } from 'react-native'
import { isSameId } from '#/app/ids'
import { Colors, Fonts } from '#/app/theme'
import { EntryCard } from '#/staff/admin/dictionary/EntryCard'
import { EntryInput } from '#/staff/admin/dictionary/EntryInput'
import { isNew } from '#/staff/admin/dictionary/saveDictionary'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { RemovableRow } from '#/staff/kit/fields/RemovableRow'
import { ApprovalBadge } from '#/ui/ApprovalBadge'
import { Text } from '#/ui/Text'
import { useOnePress } from '#/ui/useOnePress'
import type { DictionaryAllergen, RelatedIngredient } from './dictionaryAllergen'

interface Props {
  item: DictionaryAllergen
  onChange: (changes: Partial<DictionaryAllergen>) => void
  /** Says by toast what is missing, and returns whether nothing is. */
  validateAllergen: () => boolean
  deleteAllergen: () => Promise<void>
  addIngredients: () => void
}

/** An allergen and the ingredients that make a product contain it. */
export function AllergenCard({ item, onChange, validateAllergen, deleteAllergen, addIngredients }: Props) {
  const { displayName, description, relatedIngredients, isOpen = false } = item
  const once = useOnePress()

  const toggle = () => {
    const isValid = validateAllergen()
    if (!isOpen || isValid) onChange({ isOpen: !isOpen })
  }
  const remove = (gone: RelatedIngredient) =>
    onChange({ relatedIngredients: relatedIngredients.filter(({ id }) => !isSameId(id, gone.id)) })

  return (
    <EntryCard title={displayName} isOpen={isOpen} onToggle={toggle} onDelete={once(deleteAllergen)}>
      <EntryInput
        title="Display Name"
        isRequired
        autoFocus={isNew(item) && !displayName}
        value={displayName}
        onChange={text => onChange({ displayName: text })}
      />
      <EntryInput
        title="Description"
        isArea
        autoCorrect
        value={description}
        onChange={text => onChange({ description: text })}
      />
      <View style={styles.head}>
        <Text style={styles.title}>
          Related Ingredients<Text style={styles.star}> *</Text>
        </Text>
        <AddButton title="Related Ingredients" onPress={addIngredients} />
      </View>
      {relatedIngredients.length === 0 && <Text style={styles.none}>No Ingredients was set</Text>}
      {relatedIngredients.map(ingredient => (
        <RemovableRow
          key={ingredient.id}
          name={ingredient.displayName || ingredient.name || ''}
          onRemove={() => remove(ingredient)}
        >
          <View style={styles.ingredient}>
            {ingredient.approvalStatus && (
              <ApprovalBadge isIngredient status={ingredient.approvalStatus} style={styles.badge} />
            )}
            <View style={styles.names}>
              <Text numberOfLines={1} style={styles.name}>
                {ingredient.displayName}
              </Text>
              <Text style={styles.pattern}>{ingredient.name}</Text>
            </View>
          </View>
        </RemovableRow>
      ))}
    </EntryCard>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: Fonts.size.small, fontWeight: Fonts.weight.semiBold, color: Colors.textSecondary },
  star: { color: Colors.destructive },
  none: { color: Colors.underReview },
  ingredient: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  badge: { width: 20, height: 20 },
  names: { flex: 1 },
  name: { fontWeight: Fonts.weight.bold, color: Colors.title },
  pattern: { fontSize: Fonts.size.small, color: Colors.textSecondary },
})
