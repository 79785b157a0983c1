import { type ComponentProps, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { FieldValue } from '#/staff/kit/fields/FieldBlock'
import { Text } from '#/ui/Text'
import { RelatedRecords } from './RelatedRecords'
import { TaListsPicker } from './TaListsPicker'

type Lists = ProductDraft['taLists']

interface Props {
  title: string
  /** Something that people should know of the chosen lists. */
  warning?: string
  value: Lists
  onChange: (lists: Lists) => void
  onAdded?: () => void
  opener: ComponentProps<typeof RelatedRecords>['opener']
  picker: Pick<ComponentProps<typeof TaListsPicker>, 'title' | 'lists' | 'isFetching' | 'load'>
}

/** The curated lists of one kind that a product stands on, with the picker that adds some. */
export function RelatedLists({ title, warning, value, onChange, onAdded, opener, picker }: Props) {
  const [isPicking, setIsPicking] = useState(false)

  return (
    <>
      <RelatedRecords
        title={title}
        value={value}
        onChange={onChange}
        onAdd={() => setIsPicking(true)}
        opener={opener}
      >
        {warning && <Text style={styles.warning}>{warning}</Text>}
        {value.length === 0 && <FieldValue>No TA lists added</FieldValue>}
      </RelatedRecords>
      <TaListsPicker
        {...picker}
        isVisible={isPicking}
        taken={value}
        onAdd={lists => {
          onChange([...value, ...lists])
          setIsPicking(false)
          if (lists.length > 0) onAdded?.()
        }}
        onCancel={() => setIsPicking(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  warning: { color: Colors.bloodOrange },
})
