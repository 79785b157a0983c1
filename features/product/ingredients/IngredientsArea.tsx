import { useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'
import { scaleText } from '#/app/platform/fontScale'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { IngredientContent } from './IngredientContent'
import type { IngredientWord } from './ingredientMarkup'

interface Props extends Pick<TextInputProps, 'numberOfLines' | 'autoCapitalize' | 'autoCorrect'> {
  value: string
  onChange: (text: string) => void
  onFocus: () => void
  onBlur: () => void
  /** From `transformIngredients`, which the editor calls when the text has been edited. */
  mappedIngredients?: IngredientWord[]
  /** The text is then edited beside the photo, where `onImageTap` leads. */
  imageExists?: boolean
  onImageTap?: () => void
  customLabel?: string
  customStyle?: StyleProp<TextStyle>
  placeholderTextColor?: string
}

/** An ingredient text of a product that staff edit: its words in the colours of their status, until it is tapped. */
export function IngredientsArea({
  value,
  onChange,
  onFocus,
  onBlur,
  mappedIngredients,
  imageExists = false,
  onImageTap,
  customLabel = 'Ingredients',
  customStyle,
  placeholderTextColor = Colors.frost,
  numberOfLines = 5,
  autoCapitalize = 'sentences',
  autoCorrect = true,
}: Props) {
  const [isEditing, setIsEditing] = useState(false)
  const style = [styles.text, customStyle]

  const content = () => {
    if (mappedIngredients && !isEditing) {
      return (
        <Touchable style={styles.words} onPress={imageExists ? onImageTap : () => setIsEditing(true)}>
          {mappedIngredients.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: words repeat, and their order is all that tells them apart
            <IngredientContent key={index} item={item} />
          ))}
        </Touchable>
      )
    }
    if (imageExists) {
      return (
        <Touchable onPress={onImageTap}>
          <Text style={[style, !value && styles.empty]}>{value || PLACEHOLDER}</Text>
        </Touchable>
      )
    }
    return (
      <TextInput
        aria-label={customLabel}
        multiline
        autoFocus={isEditing}
        value={value}
        onChangeText={onChange}
        onFocus={onFocus}
        onBlur={() => {
          onBlur()
          setIsEditing(false)
        }}
        placeholder={PLACEHOLDER}
        placeholderTextColor={placeholderTextColor}
        numberOfLines={numberOfLines}
        autoCapitalize={autoCapitalize}
        autoCorrect={autoCorrect}
        maxFontSizeMultiplier={2}
        style={scaleText([styles.input, style], 2)}
      />
    )
  }

  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Text style={styles.text}>{customLabel}</Text>
        {imageExists && (
          <Touchable
            accessibilityLabel={`Photo of ${customLabel}`}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={onImageTap}
          >
            <Image source={require('#/app/Images/AdminPanel/ingredient.png')} style={styles.photo} />
          </Touchable>
        )}
      </View>
      {content()}
    </View>
  )
}

const PLACEHOLDER = 'tap to add'

const styles = StyleSheet.create({
  box: { marginBottom: 2, paddingVertical: 19, paddingHorizontal: 26, backgroundColor: Colors.white },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 19 },
  photo: { width: 18, height: 18 },
  words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', width: '100%' },
  text: {
    color: Colors.title,
    fontSize: Fonts.size.medium,
    lineHeight: 19,
    fontWeight: Fonts.weight.semiBold,
  },
  empty: { color: Colors.frost },
  input: { padding: 0, textAlignVertical: 'top', outlineWidth: 0 },
})
