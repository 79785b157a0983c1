import { useRef } from 'react'
import { Keyboard, StyleSheet, TextInput, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { scaleText } from '#/app/platform/fontScale'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Close, SearchIcon } from './icons'
import { Text } from './Text'
import { Touchable } from './Touchable'

const CANCEL_WIDTH = 60

interface Props {
  placeholder: string
  text: string
  /** Whether people are searching. The field then makes room for "Cancel". */
  isActive: boolean
  /** Each change of the text, without a search. */
  onChangeText: (text: string) => void
  /** Each typed text. */
  onSearch: (text: string) => void
  /** Takes the text by the magnifier or the keyboard's search key. Without it the magnifier searches. */
  onSubmit?: (text: string) => void
  onFocus: () => void
  onCancel: () => void
  /** Lower and in smaller letters. */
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
  const field = useRef<TextInput>(null)
  const fieldRoom = useAnimatedStyle(() => ({ marginRight: withTiming(isActive ? CANCEL_WIDTH : 0) }))
  const cancelLook = useAnimatedStyle(() => ({ opacity: withTiming(isActive ? 1 : 0) }))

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
      <Animated.View
        style={[styles.field, isCompact && styles.compactField, isActive && styles.activeField, fieldRoom]}
      >
        <Touchable
          aria-label="Search"
          disabled={!isActive}
          onPress={() => (onSubmit ?? onSearch)(text)}
          style={styles.iconArea}
        >
          <SearchIcon size={(isCompact ? 12 : 15) * Fonts.fontScale} color={Colors.textTertiary} />
        </Touchable>
        <TextInput
          ref={field}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={isCompact ? Colors.textTertiary : Colors.textSecondary}
          maxFontSizeMultiplier={2}
          returnKeyType="search"
          autoCorrect={false}
          value={text}
          onFocus={onFocus}
          onSubmitEditing={() => onSubmit?.(text)}
          onChangeText={typed => {
            onChangeText(typed)
            onSearch(typed)
          }}
          style={scaleText([styles.input, isCompact && styles.compactInput], 2)}
        />
        {isActive && (
          <Touchable
            aria-label="Clear"
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={() => {
              onChangeText('')
              field.current?.focus()
            }}
            style={styles.iconArea}
          >
            <Close width={1.5} color={Colors.textTertiary} />
          </Touchable>
        )}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', marginHorizontal: 15 },
  /** Lies under the field until that makes room. */
  cancel: { position: 'absolute', right: 0, width: CANCEL_WIDTH, alignItems: 'flex-end' },
  cancelText: { fontSize: Fonts.size.medium, color: Colors.textSecondary },
  field: {
    height: 32 + 12 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 100,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
  },
  compactField: { height: 30 + 10 * Fonts.fontScale, borderRadius: 12 },
  activeField: { backgroundColor: Colors.lightDarkBgColor },
  iconArea: { height: '100%', justifyContent: 'center', paddingHorizontal: 14 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: Fonts.size.base,
    color: Colors.textPrimary,
  },
  compactInput: { fontSize: Fonts.size.small, color: Colors.textTertiary },
})
