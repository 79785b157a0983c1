import type { TextInputProps } from 'react-native'

interface Props
  extends Pick<
    TextInputProps,
    'placeholder' | 'placeholderTextColor' | 'autoCapitalize' | 'autoCorrect' | 'numberOfLines'
  > {
  label: string
  value: string
  onChange: (text: string) => void
}

/** A long text of a record, under its label. */
export const TextArea = (_props: Props) => null
