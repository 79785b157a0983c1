import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { Text } from '#/ui/Text'
import { nameShadow } from './nameShadow'

interface Props {
  product: CatalogProduct
  style?: StyleProp<TextStyle>
}

export const ProductTitle = ({ product: { name, approvalStatus }, style }: Props) => (
  <Text role="heading" numberOfLines={2} style={[styles.title, nameShadow(approvalStatus), style]}>
    {name}
  </Text>
)

const styles = StyleSheet.create({
  title: { color: Colors.white, fontSize: Fonts.size.h5, fontWeight: Fonts.weight.normal },
})
