import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { DEFAULT_CATEGORY } from '#/app/constants'
import { IngredientsStatus } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { EntryCard } from '#/staff/admin/dictionary/EntryCard'
import { EntryInput } from '#/staff/admin/dictionary/EntryInput'
import { isNew } from '#/staff/admin/dictionary/saveDictionary'
import { Trash } from '#/ui/icons'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { Touchable } from '#/ui/Touchable'
import { CategoryDropdown } from './CategoryDropdown'
import {
  changeEntry,
  type DictionaryIngredient,
  entryFor,
  isEdited,
  noVerdict,
  type Verdict,
} from './dictionaryIngredient'
import type { Changes } from './edits'
import { IngredientApprovalStatusPicker } from './IngredientApprovalStatusPicker'
import { useDeleteEntry } from './useDeleteEntry'
import type { useDictionary } from './useDictionary'

type Props = ReturnType<ReturnType<typeof useDictionary>['cardOf']>

/** What the dictionary says of an ingredient: in general, and where a category of products differs. */
export const IngredientCard = memo(function IngredientCard({ item, disabled, view, actions }: Props) {
  const { isOpen, categoryId } = view
  const { name, displayName } = item
  const isGeneral = categoryId === DEFAULT_CATEGORY.id
  const verdict: Partial<Verdict> = (isGeneral ? item : entryFor(item, categoryId)) ?? noVerdict
  const isStored = !isGeneral && Boolean(entryFor(item.original, categoryId))
  const setView = (changes: Partial<typeof view>) => actions.setView(item.id, changes)
  const onChange = (change: (current: DictionaryIngredient) => Changes) => actions.change(item, change)
  const validateIngredient = () => actions.validateName(name)
  const deleteEntry = useDeleteEntry(item, categoryId, { onChange, setView })

  const set = (changes: Partial<Verdict>) =>
    onChange(current => (isGeneral ? changes : changeEntry(current, categoryId, changes)))

  const selectCategory = (picked: string) => {
    setView({ categoryId: picked })
    if (picked !== DEFAULT_CATEGORY.id && !entryFor(item, picked))
      onChange(current => changeEntry(current, picked))
  }

  const toggle = () => {
    const isValid = validateIngredient()
    if (!isOpen || isValid) setView({ isOpen: !isOpen })
  }

  const textField = (field: 'description' | 'antiPattern' | 'allergenAntiPattern') => ({
    value: verdict[field] ?? '',
    onChange: (text: string) => set({ [field]: text }),
    isArea: true,
    disabled,
  })
  const flag = (field: 'isPattern' | 'useInTaAlgorithm' | 'usePatriallyInTaAlgorithm') => ({
    value: verdict[field] ?? false,
    onChange: (isOn: boolean) => set({ [field]: isOn }),
    disabled,
  })

  return (
    <EntryCard
      title={displayName || name}
      subTitle={item.isPattern && displayName ? name : undefined}
      mark={isNew(item) ? 'new' : isEdited(item) ? 'edited' : undefined}
      color={tints[verdict.approvalStatus ?? noVerdict.approvalStatus]}
      isOpen={isOpen}
      onToggle={toggle}
      onDelete={isNew(item) ? () => actions.remove(item.id) : undefined}
    >
      <EntryInput
        title="Name"
        isRequired
        autoFocus={isNew(item) && !name}
        isArea
        value={name}
        onChange={text => onChange(() => ({ name: text }))}
        onBlur={validateIngredient}
        disabled={disabled}
      />
      <EntryInput
        title="Display Name"
        autoCorrect
        value={displayName}
        onChange={text => onChange(() => ({ displayName: text }))}
        disabled={disabled}
      />
      <View style={styles.verdict}>
        <View style={styles.category}>
          <CategoryDropdown value={categoryId} onSelect={selectCategory} />
          <Touchable
            aria-label="Delete what is said for this category"
            disabled={!isStored}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={deleteEntry}
          >
            <Trash fill={isStored ? Colors.destructive : Colors.disabled} />
          </Touchable>
        </View>
        <EntryInput title="Description" autoCorrect {...textField('description')} />
        <EntryInput title="Anti Pattern" {...textField('antiPattern')} />
        <IngredientApprovalStatusPicker
          approvalStatus={verdict.approvalStatus ?? noVerdict.approvalStatus}
          setApprovalStatus={approvalStatus => set({ approvalStatus })}
          disabled={disabled}
        />
        <SwitchComponent label="Is Pattern" {...flag('isPattern')} />
        <SwitchComponent label="Use In Ta Algorithm" {...flag('useInTaAlgorithm')} />
        <SwitchComponent label="Use Patrially In Ta Algorithm" {...flag('usePatriallyInTaAlgorithm')} />
        <View style={styles.line} />
        <EntryInput title="Allergen Anti Pattern" {...textField('allergenAntiPattern')} />
      </View>
    </EntryCard>
  )
})

const tints = {
  [IngredientsStatus.isApproved]: Colors.primaryTransparent,
  [IngredientsStatus.notIdeal]: Colors.notIdealProductDetailBackground,
  [IngredientsStatus.notDudovAdizivad]: Colors.errorTransparent,
  [IngredientsStatus.underReview]: Colors.underReviewProductDetailBackground,
}

const styles = StyleSheet.create({
  verdict: { gap: 14, padding: 14, borderRadius: 10, backgroundColor: Colors.white },
  category: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  line: { height: 1, backgroundColor: Colors.primaryBorder },
})
