import { useEffect, useState } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { TovinStatusReview } from '#/app/statuses'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import type { BackdropGradientEnum } from '#/app/theme/Colors'
import { ProductItem, TILE_ROOM } from '#/features/lists/tiles/ProductItem'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { fetchRelatedProducts } from '#/features/product/relatedProducts'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'
import { LoadingStrip, Strip } from './Strip'

const isApproved = ({ approvalStatus }: CatalogProduct) => approvalStatus === TovinStatusReview.isApproved

interface AlternativesProps {
  /** The product holds something that the user is allergic to. */
  shouldAlternativesShown: boolean
  product: CatalogProduct
  onProductDetails: (product: CatalogProduct) => void
}

/** What to buy instead of a product with one of the user's allergens. */
export function AlternativesRelatedProducts({
  shouldAlternativesShown,
  product,
  onProductDetails,
}: AlternativesProps) {
  const { isFetching, products } = useAllergenFreeProducts(product, shouldAlternativesShown)
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('pdp_my_lists')

  if (isFetching) return <LoadingStrip itemHeight={TILE_ROOM} />
  if (!shouldAlternativesShown || products.length === 0) return null

  return (
    <>
      <ProductStrip
        title="Allergen Free"
        productId={product.id}
        categoryId={product.categories[0]?.id}
        withoutAllergens
        seeAllTextStyle={styles.allergenFree}
        backdropGradient="softLilac"
        products={products}
        handleOpenAuthModal={askForFavorites}
        onProductDetails={onProductDetails}
      />
      {signUpPrompt}
    </>
  )
}

/** Approved products of the same category without the user's allergens. */
const useAllergenFreeProducts = (product: CatalogProduct, isWanted: boolean) => {
  const isSigningIn = useAppSelector(rootSelectors.getRefreshTokenIsFetching)
  const [isFetching, setIsFetching] = useState(false)
  const [found, setFound] = useState<{ productId?: string; products: CatalogProduct[] }>({ products: [] })

  useEffect(() => {
    if (isSigningIn || !isWanted || !product.id) return
    let isCurrent = true
    const load = async () => {
      setIsFetching(true)
      try {
        const products = await fetchRelatedProducts({
          productId: product.id,
          categoryId: product.categories[0]?.id,
          withoutAllergens: true,
        })
        if (isCurrent) setFound({ productId: product.id, products })
      } catch {
        // The page works without this strip.
      }
      if (isCurrent) setIsFetching(false)
    }
    load()
    return () => {
      isCurrent = false
      setIsFetching(false)
    }
  }, [product, isSigningIn, isWanted])

  return { isFetching, products: found.productId === product.id ? found.products : [] }
}

interface MoreProps {
  approvalStatus?: string
  productId: string
  categoryId?: string
  relatedProducts?: CatalogProduct[]
  handleOpenAuthModal: () => void
  onProductDetails: (product: CatalogProduct) => void
  isRelatedProductsFetching: boolean
  isApprovedOnly?: boolean
}

/** More products of the same category. */
export function MoreTovinProducts({
  approvalStatus,
  productId,
  categoryId,
  relatedProducts = [],
  handleOpenAuthModal,
  onProductDetails,
  isRelatedProductsFetching,
  isApprovedOnly = false,
}: MoreProps) {
  const products = isApprovedOnly ? relatedProducts.filter(isApproved) : relatedProducts

  if (isRelatedProductsFetching) return <LoadingStrip itemHeight={TILE_ROOM} />
  if (products.length === 0) return null

  return (
    <ProductStrip
      title={approvalStatus === TovinStatusReview.isApproved ? 'More Tovin Approved' : 'Tovin Approved'}
      productId={productId}
      categoryId={categoryId}
      products={products}
      handleOpenAuthModal={handleOpenAuthModal}
      onProductDetails={onProductDetails}
    />
  )
}

interface ProductStripProps {
  title: string
  /** The product for which "View all" lists related ones. */
  productId: string
  categoryId?: string
  withoutAllergens?: boolean
  seeAllTextStyle?: StyleProp<TextStyle>
  backdropGradient?: BackdropGradientEnum
  products: CatalogProduct[]
  handleOpenAuthModal: () => void
  onProductDetails: (product: CatalogProduct) => void
}

function ProductStrip({
  title,
  productId,
  categoryId,
  withoutAllergens,
  products,
  handleOpenAuthModal,
  onProductDetails,
  ...look
}: ProductStripProps) {
  const navigation = useAppNavigation<'ProductDetails' | 'ScanScreen'>()

  return (
    <Strip
      title={title}
      onSeeAll={() =>
        navigation.navigate('SeeAll', {
          type: 'Product',
          id: productId,
          relatedId: categoryId,
          name: title,
          withoutAllergens,
        })
      }
      items={products}
      renderItem={product => (
        <ProductItem
          {...product}
          onPress={() => onProductDetails(product)}
          handleOpenAuthModal={handleOpenAuthModal}
          styleContainer={styles.tile}
        />
      )}
      {...look}
    />
  )
}

const styles = StyleSheet.create({
  allergenFree: { color: Colors.allergenColor },
  tile: { width: (WINDOW_WIDTH - 56) / 2, marginRight: 0 },
})
