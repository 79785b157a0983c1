import type { Ref } from 'react'
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native'

interface Props
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'placeholderTextColor'
    | 'autoCapitalize'
    | 'autoCorrect'
    | 'autoFocus'
    | 'multiline'
    | 'numberOfLines'
  > {
  value: string
  onChange: (text: string) => void
  disabled?: boolean
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  ref?: Ref<TextInput>
}

/** One text of a record in a row of its own, without a label. */
export const InputField = (_props: Props) => null
