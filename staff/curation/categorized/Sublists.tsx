import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Id, isSameId } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import type { TaSublist } from '#/features/explore/lists/categorizedTaLists'
import { Trash } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { useDeleteSublist } from './useDeleteSublist'

/** The parts of a list by store. Each is changed in an editor of its own. */
export function Sublists({ start = [] }: { start?: TaSublist[] }) {
  const navigation = useAppNavigation<'EditCategorizedTAList'>()
  const [sublists, setSublists] = useState(start)
  const drop = (gone: Id) => setSublists(held => held.filter(({ id }) => !isSameId(id, gone)))
  const replace = (changed: TaSublist) =>
    setSublists(held => held.map(sublist => (isSameId(sublist.id, changed.id) ? changed : sublist)))
  const { deleteSublist } = useDeleteSublist(drop)

  if (sublists.length === 0) return null
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.title}>
        Lists Categories:
      </Text>
      {sublists.map((sublist, index) => (
        <View key={sublist.id} style={[styles.row, index > 0 && styles.ruled]}>
          <Touchable
            onPress={() => navigation.navigate('EditSubList', { sublist, onDelete: drop, onUpdate: replace })}
            style={styles.sublist}
          >
            <Text style={[styles.name, !sublist.isActive && styles.inactive]}>{sublist.name}</Text>
          </Touchable>
          <Touchable
            aria-label={`Delete ${sublist.name}`}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={() => deleteSublist(sublist)}
          >
            <Trash fill={Colors.destructive} />
          </Touchable>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    paddingVertical: 19,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.baseLight,
  },
  title: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  row: { flexDirection: 'row', alignItems: 'center' },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.lightGray },
  sublist: { flex: 1, paddingVertical: 14 },
  name: { fontSize: Fonts.size.input, color: Colors.title },
  inactive: { color: Colors.dimGray },
})
