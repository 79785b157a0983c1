import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Image } from '#/ui/Image'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** What the cross takes away, for screen readers. */
  name: string
  /** Without it there is no cross. */
  onRemove?: () => void
  /** Fills the row up to the cross. */
  children: ReactNode
}

/** One of several things that a record has, with a cross that takes it away. */
export const RemovableRow = ({ name, onRemove, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.content}>{children}</View>
    {onRemove && <RemoveButton name={name} onPress={onRemove} />}
  </View>
)

/** A cross that takes away what it names. */
export const RemoveButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable aria-label={`Remove ${name}`} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onPress}>
    <Image source={require('#/app/Images/close.png')} style={styles.cross} />
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
  },
  content: { flex: 1 },
  cross: { width: 25, height: 25 },
})
