import { Keyboard, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { SearchField } from './SearchField'
import { Text } from './Text'
import { Touchable } from './Touchable'

const CANCEL_WIDTH = 60

interface Props {
  placeholder: string
  text: string
  /** Whether people are searching. The field then makes room for "Cancel". */
  isActive: boolean
  /** Called with each change of the text, also when the cross clears it. */
  onChangeText: (text: string) => void
  /** Called with each typed text. */
  onSearch?: (text: string) => void
  /** Called by the magnifier and the keyboard's search key. Without it they call `onSearch`. */
  onSubmit?: (text: string) => void
  onFocus?: () => void
  onCancel: () => void
  /** Makes the field lower, with smaller letters. */
  isCompact?: boolean
}

/** The search field of a page. */
export function SearchRow({
  placeholder,
  text,
  isActive,
  onChangeText,
  onSearch,
  onSubmit,
  onFocus,
  onCancel,
  isCompact = false,
}: Props) {
  const fieldRoom = useAnimatedStyle(() => ({ marginRight: withTiming(isActive ? CANCEL_WIDTH : 0) }))
  const cancelLook = useAnimatedStyle(() => ({ opacity: withTiming(isActive ? 1 : 0) }))
  const start = onSubmit ?? onSearch
  const submit = start && (() => start(text))

  return (
    <View style={styles.row}>
      <Animated.View style={[styles.cancel, cancelLook]} aria-hidden={!isActive}>
        <Touchable
          disabled={!isActive}
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={() => {
            onCancel()
            Keyboard.dismiss()
          }}
        >
          <Text maxFontSizeMultiplier={1} style={styles.cancelText}>
            Cancel
          </Text>
        </Touchable>
      </Animated.View>
      <Animated.View style={fieldRoom}>
        <SearchField
          placeholder={placeholder}
          placeholderTextColor={isCompact ? Colors.textTertiary : Colors.textSecondary}
          iconSize={isCompact ? 12 : 15}
          isActive={isActive}
          value={text}
          onFocus={onFocus}
          onSubmitEditing={submit}
          onChangeText={typed => {
            onChangeText(typed)
            onSearch?.(typed)
          }}
          onSearch={submit}
          onClear={() => onChangeText('')}
          style={!isCompact && styles.field}
          inputStyle={isCompact ? styles.compactInput : styles.input}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginHorizontal: 15 },
  /** Hidden behind the field until that makes room. */
  cancel: { position: 'absolute', right: 0, width: CANCEL_WIDTH, alignItems: 'flex-end' },
  cancelText: { fontSize: Fonts.size.medium, color: Colors.textSecondary },
  field: { height: 32 + 12 * Fonts.fontScale, borderRadius: 100 },
  input: { fontSize: Fonts.size.base },
  compactInput: { fontSize: Fonts.size.small, color: Colors.textTertiary },
})
