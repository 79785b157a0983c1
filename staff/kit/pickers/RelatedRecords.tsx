import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { type Id, isSameId } from '#/features/lists/records'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { AddButton } from '../fields/AddButton'
import { FieldBlock } from '../fields/FieldBlock'
import { RemoveButton } from '../fields/RemoveButton'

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
  <FieldBlock title={title} light action={<AddButton title={title} onPress={onAdd} />}>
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
        <RemoveButton
          name={item.name}
          onPress={() => onChange(value.filter(({ id }) => !isSameId(id, item.id)))}
        />
      </View>
    ))}
  </FieldBlock>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
  },
  name: { flex: 1, padding: 12 },
})
