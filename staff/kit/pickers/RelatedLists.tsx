import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { isSameId } from '#/features/lists/records'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { FieldBlock, FieldValue } from '../fields/FieldBlock'
import type { ProductDraft } from '../productDraft'
import { TaListsPicker } from './TaListsPicker'

type Lists = ProductDraft['taLists']

interface Props {
  title: string
  /** Something that people should know of the chosen lists. */
  warning?: string
  value: Lists
  onChange: (lists: Lists) => void
  onAdded?: () => void
  openList: (list: Lists[number]) => void
  picker: Pick<ComponentProps<typeof TaListsPicker>, 'title' | 'lists' | 'isFetching' | 'load'>
}

/** The curated lists of one kind that a product stands on, with the picker that adds some. */
export function RelatedLists({ title, warning, value, onChange, onAdded, openList, picker }: Props) {
  const [isPicking, setIsPicking] = useState(false)

  return (
    <FieldBlock
      title={title}
      light
      action={
        <Touchable
          aria-label={`Add ${title}`}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={() => setIsPicking(true)}
        >
          <Text style={styles.add}>Add</Text>
        </Touchable>
      }
    >
      {warning && <Text style={styles.warning}>{warning}</Text>}
      {value.length === 0 && <FieldValue>No TA lists added</FieldValue>}
      {value.map(list => (
        <View key={list.id} style={styles.row}>
          <Touchable onPress={() => openList(list)} style={styles.list}>
            <Text numberOfLines={1}>{list.name}</Text>
          </Touchable>
          <Touchable
            aria-label={`Remove ${list.name}`}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={() => onChange(value.filter(({ id }) => !isSameId(id, list.id)))}
          >
            <Image source={require('#/app/Images/close.png')} style={styles.cross} />
          </Touchable>
        </View>
      ))}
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
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  add: { color: Colors.accent, fontSize: Fonts.size.input },
  warning: { color: Colors.bloodOrange },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
  },
  list: { flex: 1, padding: 12 },
  cross: { width: 25, height: 25 },
})
