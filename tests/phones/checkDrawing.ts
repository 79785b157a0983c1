import { processColor, StyleSheet } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { faults } from './faults'

// biome-ignore lint/suspicious/noReactNativeDeepImports: React Native tells it nowhere else.
const knownStyles = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default

const isKnown = (name: string, value: unknown) => {
  if (value == null) return true
  if (!(name in knownStyles) || Number.isNaN(value)) return false
  return !/color$/i.test(name) || processColor(value as string) != null
}

/** Finds what a phone would not draw of this part of a screen, or would fail on. */
export const checkDrawing = ({ type, props, children }: ReactTestInstance, isInText = false) => {
  if (typeof type === 'string')
    for (const [name, value] of Object.entries(StyleSheet.flatten(props.style) ?? {}))
      if (!isKnown(name, value)) faults.add(`phones know no style ${name}: ${value}`)

  const takesText = isInText || /^(Text|TextInput|RNSVGT\w+)$/.test(String(type))
  for (const child of children)
    if (typeof child !== 'string') checkDrawing(child, takesText)
    else if (!takesText) faults.add(`text outside of Text: ${child}`)
}
