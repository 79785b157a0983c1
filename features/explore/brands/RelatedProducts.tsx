import { StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { Strip } from '#/features/product/strips/Strip'
import { Failure } from '#/ui/Failure'
import { Loader } from '#/ui/Loader'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { useDealProducts } from './useDealProducts'

/** A row of products of the brand in the spotlight. */
export function RelatedProducts() {
  const navigation = useAppNavigation<'SpotlightBrand'>()
  const { products, paging, load } = useDealProducts()
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('spotlightBrand')

  if (products.length === 0) {
    if (paging.isInitialFetching) return <Loader />
    return paging.errorCounter > 0 ? <Failure retry={() => load({ isInitialFetching: true })} /> : null
  }

  return (
    <>
      <Strip
        title="Products"
        onSeeAll={
          paging.totalRelatedProducts === 0 ? undefined : () => navigation.navigate('SpotlightSeeAll')
        }
        seeAllText="See all"
        gradientStyle={styles.noBand}
        items={products}
        renderItem={product => (
          <ProductItem
            {...product}
            onPress={() => navigation.navigate('ProductDetails', { id: String(product.id) })}
            handleOpenAuthModal={askForFavorites}
            styleContainer={styles.tile}
          />
        )}
      />
      {signUpPrompt}
    </>
  )
}

const styles = StyleSheet.create({
  noBand: { display: 'none' },
  /** The strip leaves its own room between tiles. */
  tile: { marginRight: 0 },
})
