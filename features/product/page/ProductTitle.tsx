import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'

interface Props {
  title: string
  style?: StyleProp<TextStyle>
}

export const ProductTitle = ({ title, style }: Props) => (
  <Text role="heading" numberOfLines={2} style={[styles.title, style]}>
    {title}
  </Text>
)

const styles = StyleSheet.create({
  title: { color: Colors.white, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.normal },
})
