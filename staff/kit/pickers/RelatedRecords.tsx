import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { type Id, isSameId } from '#/app/ids'
import { AddButton } from '#/staff/kit/fields/AddButton'
import { FieldBlock } from '#/staff/kit/fields/FieldBlock'
import { RemovableRow } from '#/staff/kit/fields/RemovableRow'
import type { useOpenRecord } from '#/staff/kit/lists/useOpenRecord'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props<Item> {
  title: string
  value: Item[]
  onChange: (items: Item[]) => void
  onAdd: () => void
  /** Makes the names pressable. */
  opener?: ReturnType<typeof useOpenRecord<Id, unknown>>
  /** Stands above the rows. */
  children?: ReactNode
}

/** The records of one kind that go with the edited one. Each can be taken away; "Add" leads to a picker of more. */
export const RelatedRecords = <Item extends { id: Id; name: string }>({
  title,
  value,
  onChange,
  onAdd,
  opener,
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
        {opener ? (
          <Touchable onPress={() => opener.openRecord(item.id)} style={[styles.name, styles.link]}>
            <Text numberOfLines={1} style={styles.text}>
              {item.name}
            </Text>
            {item.id === opener.opening && <ActivityIndicator color="gray" accessibilityLabel="Loading" />}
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
  link: { flexDirection: 'row' },
  text: { flex: 1 },
})
