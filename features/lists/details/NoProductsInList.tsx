import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'
import { ProductListIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'

/** "myNew2 list" reads "My New 2 List". */
const startCase = (title: string) =>
  title
    .replace(/(\p{Ll})(?=\p{Lu})|(\p{L})(?=\p{N})|(\p{N})(?=\p{L})/gu, '$& ')
    .split(/[^\p{L}\p{M}\p{N}]+/u)
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')
    .trim()

interface Props {
  title: string
  isCustomList: boolean
}

/** Sends the shopper to where products are. */
export function NoProductsInList({ title, isCustomList }: Props) {
  const navigation = useAppNavigation<'FavoritesDetails'>()
  return (
    <View style={styles.column}>
      <ProductListIcon />
      <View>
        <Text style={styles.heading}>Add products to</Text>
        <Text style={styles.heading}>{isCustomList ? `your ${title}` : startCase(title)}</Text>
      </View>
      <Text style={styles.text}>
        You can add any product to {isCustomList ? 'your New List' : startCase(title)} by clicking on the List
        icon on product pages.
      </Text>
      <Button
        onPress={() => navigation.navigate('Explore', { screen: 'ExploreHome', pop: true })}
        btnStyle={styles.button}
      >
        Explore Products
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
  heading: { fontSize: Fonts.size.h2, fontWeight: Fonts.weight.bold, textAlign: 'center' },
  text: { lineHeight: 22, textAlign: 'center' },
  button: { width: 100 + 90 * Fonts.fontScale, paddingHorizontal: 8 },
})
