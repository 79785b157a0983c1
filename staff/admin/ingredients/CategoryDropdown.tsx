import { StyleSheet } from 'react-native'
import { DEFAULT_CATEGORY } from '#/app/constants'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { RadioDropdown } from '#/staff/kit/fields/RadioDropdown'

interface Props {
  value: string
  onSelect: (categoryId: string) => void
}

const general = { value: DEFAULT_CATEGORY.id, label: DEFAULT_CATEGORY.name }

/** Chooses the products for which the fields below hold. The default is for categories without an entry. */
export function CategoryDropdown({ value, onSelect }: Props) {
  const { ingredientsCategories } = useAppSelector(rootSelectors.getIngredientsCategories)
  const others = ingredientsCategories
    .map(category => ({ ...category, value: String(category.value) }))
    .filter(category => category.value !== general.value)

  return (
    <RadioDropdown
      title="Category"
      items={[general, ...others]}
      value={value}
      onChange={onSelect}
      style={styles.field}
    />
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: 10, paddingVertical: 0, paddingHorizontal: 0, borderBottomWidth: 0 },
})
