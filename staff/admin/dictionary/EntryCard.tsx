import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { ArrowDown, Trash } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  title: string
  /** Follows the title in lighter letters. */
  subTitle?: string
  /** State of the entry in a word, such as "edited". */
  mark?: string
  color?: string
  isOpen: boolean
  onToggle: () => void
  onDelete?: () => void
  children: ReactNode
}

/** An entry of a dictionary: its name, and under it, once opened, its fields. */
export const EntryCard = ({
  title,
  subTitle,
  mark,
  color = Colors.white,
  isOpen,
  onToggle,
  onDelete,
  children,
}: Props) => (
  <View style={[styles.card, { backgroundColor: color }]}>
    <View style={styles.head}>
      <Touchable
        aria-label={mark ? `${title || 'No name'}, ${mark}` : title || 'No name'}
        aria-expanded={isOpen}
        onPress={onToggle}
        style={styles.name}
      >
        <Text style={styles.title}>
          {/* The space keeps the height of the line until there is a name. */}
          {title || ' '}
          {!!subTitle && <Text style={styles.subTitle}> {subTitle}</Text>}
        </Text>
        {!!mark && <Text style={styles.mark}>{mark}</Text>}
        <ArrowDown width={14} height={7} fill={Colors.title} rotate={isOpen ? 180 : 0} />
      </Touchable>
      {onDelete && (
        <Touchable
          aria-label={`Delete ${title || 'the new entry'}`}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={onDelete}
        >
          <Trash fill={Colors.destructive} />
        </Touchable>
      )}
    </View>
    {isOpen && <View style={styles.body}>{children}</View>}
  </View>
)

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: Colors.primaryBorder,
    borderRadius: 12,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  title: { flex: 1, fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  subTitle: { fontSize: Fonts.size.small, fontWeight: Fonts.weight.normal, color: Colors.textSecondary },
  mark: { fontSize: Fonts.size.small, color: Colors.accent },
  body: { gap: 14, paddingHorizontal: 16, paddingBottom: 16 },
})
