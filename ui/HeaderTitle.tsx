import { StyleSheet, type TextProps } from 'react-native'
import { Fonts } from '#/app/theme'
import { Text } from './Text'

/** Large text makes no header title larger than this, so that the buttons beside it keep their room. */
const LARGEST_SIZE = Fonts.size.h2

/** The title in any header. */
export function HeaderTitle({ style, ...rest }: TextProps) {
  const { fontSize = Fonts.size.base } = StyleSheet.flatten(style) ?? {}
  return (
    <Text
      {...rest}
      role="heading"
      maxFontSizeMultiplier={Math.max(LARGEST_SIZE / fontSize, 1)}
      style={style}
    />
  )
}
