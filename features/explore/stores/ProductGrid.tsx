import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { ProductSummary } from '#/features/lists/records'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'

interface Props {
  products: ProductSummary[]
  /** Names the grid in the events of the sign-up prompt. */
  eventKey: string
}

/** Products in two columns, which scroll with the screen around them. */
export function ProductGrid({ products, eventKey }: Props) {
  const navigation = useAppNavigation<'StoreDetails'>()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt(eventKey)

  return (
    <View style={styles.grid}>
      {products.map(product => (
        <ProductItem
          key={product.id}
          {...product}
          handleOpenAuthModal={askForFavorites}
          onPress={() => navigation.navigate('ProductDetails', { id: String(product.id) })}
        />
      ))}
      {signUpPrompt}
    </View>
  )
}

const styles = StyleSheet.create({
  /** Each tile has its own room at the right. */
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 24 },
})
