import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { type Id, isSameId } from '#/app/ids'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { FieldBlock } from '#/staff/kit/fields/FieldBlock'
import { RemovableRow } from '#/staff/kit/fields/RemovableRow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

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
      <RemovableRow
        key={item.id}
        name={item.name}
        onRemove={() => onChange(value.filter(({ id }) => !isSameId(id, item.id)))}
      >
        {open ? (
          <Touchable onPress={() => open(item)} style={styles.name}>
            <Text numberOfLines={1}>{item.name}</Text>
          </Touchable>
        ) : (
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
        )}
      </RemovableRow>
    ))}
  </FieldBlock>
)

const styles = StyleSheet.create({
  name: { padding: 12 },
})
