import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { type Id, isSameId } from '#/features/lists/records'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { FieldBlock } from '../fields/FieldBlock'

interface Props<Item> {
  title: string
  value: Item[]
  onChange: (items: Item[]) => void
  onAdd: () => void
  /** Makes the names pressable. */
  open?: (item: Item) => void
  /** Stands above the rows. */
  children?: ReactNode
}

/** The records of one kind that go with the edited one. Each can be taken away; "Add" leads to a picker of more. */
export const RelatedRecords = <Item extends { id: Id; name: string }>({
  title,
  value,
  onChange,
  onAdd,
  open,
  children,
}: Props<Item>) => (
  <FieldBlock
    title={title}
    light
    action={
      <Touchable aria-label={`Add ${title}`} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onAdd}>
        <Text style={styles.add}>Add</Text>
      </Touchable>
    }
  >
    {children}
    {value.map(item => (
      <View key={item.id} style={styles.row}>
        {open ? (
          <Touchable onPress={() => open(item)} style={styles.name}>
            <Text numberOfLines={1}>{item.name}</Text>
          </Touchable>
        ) : (
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
        )}
        <Touchable
          aria-label={`Remove ${item.name}`}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={() => onChange(value.filter(({ id }) => !isSameId(id, item.id)))}
        >
          <Image source={require('#/app/Images/close.png')} style={styles.cross} />
        </Touchable>
      </View>
    ))}
  </FieldBlock>
)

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
  name: { flex: 1, padding: 12 },
  cross: { width: 25, height: 25 },
})
