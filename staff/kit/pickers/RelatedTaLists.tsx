import { useState } from 'react'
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
import { useOpenTaList } from './useOpenTaList'

interface Props {
  taLists: ProductDraft['taLists']
  onChange: (taLists: ProductDraft['taLists']) => void
}

/** The curated lists that a product stands on, with the picker that adds some. */
export function RelatedTaLists({ taLists, onChange }: Props) {
  const openList = useOpenTaList()
  const [isPicking, setIsPicking] = useState(false)

  return (
    <FieldBlock
      title="Related TA Lists"
      light
      action={
        <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={() => setIsPicking(true)}>
          <Text style={styles.add}>Add</Text>
        </Touchable>
      }
    >
      {taLists.length === 0 && <FieldValue>No TA lists added</FieldValue>}
      {taLists.map(list => (
        <View key={list.id} style={styles.row}>
          <Touchable onPress={() => openList(list)} style={styles.list}>
            <Text numberOfLines={1}>{list.name}</Text>
          </Touchable>
          <Touchable
            aria-label={`Remove ${list.name}`}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={() => onChange(taLists.filter(({ id }) => !isSameId(id, list.id)))}
          >
            <Image source={require('#/app/Images/close.png')} style={styles.cross} />
          </Touchable>
        </View>
      ))}
      <TaListsPicker
        isVisible={isPicking}
        taken={taLists}
        onAdd={lists => {
          onChange([...taLists, ...lists])
          setIsPicking(false)
        }}
        onCancel={() => setIsPicking(false)}
      />
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  add: { color: Colors.accent, fontSize: Fonts.size.input },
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
