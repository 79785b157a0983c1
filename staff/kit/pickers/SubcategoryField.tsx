import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { DataPicker } from '#/staff/kit/fields/DataPicker'
import { Text } from '#/ui/Text'
import { Picker } from './Picker'
import { useFetchSubcategoriesIfEmpty } from './subcategories'
import { withName } from './withName'

interface Props {
  /** Only the first one counts. */
  value: ProductDraft['categories']
  onChange: (categories: ProductDraft['categories']) => void
}

/** A product's subcategory, with the picker of all of them. */
export function SubcategoryField({ value, onChange }: Props) {
  const all = useAppSelector(rootSelectors.getSubcategories)
  useFetchSubcategoriesIfEmpty(all)
  const [isPicking, setIsPicking] = useState(false)
  const [text, setText] = useState('')

  const close = () => {
    setIsPicking(false)
    setText('')
  }

  return (
    <>
      <DataPicker title="Subcategory" value={value[0]} onPress={() => setIsPicking(true)} />
      <Picker
        isVisible={isPicking}
        title="Set Subcategory"
        onCancel={close}
        onPick={category => {
          onChange([category])
          close()
        }}
        text={text}
        onChangeText={setText}
        items={withName(all, text)}
        rowOf={({ name, image, description }) => ({ name, description, withImage: true, image })}
        empty={<Text style={styles.empty}>Nothing found</Text>}
      />
    </>
  )
}

const styles = StyleSheet.create({
  empty: { marginTop: 40, textAlign: 'center' },
})
