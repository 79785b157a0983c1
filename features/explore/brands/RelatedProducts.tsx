import { StyleSheet } from 'react-native'
import type { ProductSummary } from '#/features/lists/records'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { Strip } from '#/features/product/strips/Strip'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'

interface Props {
  relatedProducts: ProductSummary[]
  totalRelatedProducts?: number
  onSeeAll: () => void
  onProductDetails: (product: ProductSummary) => void
}

/** A row of the brand's products. */
export function RelatedProducts({
  relatedProducts,
  totalRelatedProducts = 0,
  onSeeAll,
  onProductDetails,
}: Props) {
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('spotlightBrand')
  if (relatedProducts.length === 0) return null

  return (
    <>
      <Strip
        title="Products"
        onSeeAll={totalRelatedProducts === 0 ? undefined : onSeeAll}
        seeAllText="See all"
        gradientStyle={styles.noBand}
        items={relatedProducts}
        renderItem={product => (
          <ProductItem
            {...product}
            onPress={() => onProductDetails(product)}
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
