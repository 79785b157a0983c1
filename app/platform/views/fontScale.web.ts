import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

declare global {
  /** Replaces the phone's font size setting, which a browser page cannot read. */
  var dudovadizivadFontScale: number | undefined
}

export const systemFontScale = () => globalThis.dudovadizivadFontScale ?? 1

export const scaleText = (style: StyleProp<TextStyle>, largest: number): StyleProp<TextStyle> => {
  const scale = Math.min(systemFontScale(), largest)
  if (scale === 1) return style
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {}
  return [
    style,
    typeof fontSize === 'number' && { fontSize: fontSize * scale },
    typeof lineHeight === 'number' && { lineHeight: lineHeight * scale },
  ]
}
