import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Close } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { FieldBlock } from './FieldBlock'

interface Props {
  title: string
  /** A value without a name counts as none. */
  value?: { name?: string }
  onPress: () => void
  /** With it, a cross takes the value away. */
  onCancel?: () => void
}

/** Shows a value and opens the dialog in which it is picked. */
export function DataPicker({ title, value, onPress, onCancel }: Props) {
  const text = value?.name || 'tap to add'

  return (
    <FieldBlock title={title} light>
      <View style={styles.row}>
        <Touchable
          aria-label={`${title}, ${text}`}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={onPress}
          style={styles.value}
        >
          <Text numberOfLines={3} style={[styles.text, !value?.name && styles.empty]}>
            {text}
          </Text>
        </Touchable>
        {onCancel && !!value?.name && (
          <Touchable aria-label={`Remove ${title}`} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onCancel}>
            <Close color={Colors.black} />
          </Touchable>
        )}
      </View>
    </FieldBlock>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  value: { flex: 1 },
  text: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, color: Colors.title },
  empty: { color: Colors.frost },
})
