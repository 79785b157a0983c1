import { PixelRatio, type StyleProp, type TextStyle } from 'react-native'

export const systemFontScale = () => PixelRatio.getFontScale()

/** On a phone the platform's own text follows the font size setting. */
export const scaleText = (style: StyleProp<TextStyle>, _largest: number): StyleProp<TextStyle> => style
