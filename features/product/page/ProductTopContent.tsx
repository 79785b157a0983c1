import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { Colors, Fonts } from '#/app/theme'
import { LikeButton } from '#/features/lists/tiles/LikeButton'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { ProductRating } from '#/features/product/rating/ProductRating'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { GoBackButton } from '#/ui/GoBackButton'
import { Image } from '#/ui/Image'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { ApprovalStatus } from './ApprovalStatus'
import { EmptyImage } from './EmptyImage'
import { nameShadow } from './nameShadow'
import { ProductTitle } from './ProductTitle'
import { ShareButton } from './ShareButton'
import { useIsInLists } from './useIsInLists'

interface ProductActionsProps {
  product: CatalogProduct
  handleOpenFavoritesModal: () => void
  handleOpenAuthModal: () => void
  /** Names the screen in analytics events. */
  location?: string
}

interface ProductTopContentProps extends ProductActionsProps {
  toggleFullWidthImage: () => void
}

/** What a product is, over the colours of its approval status. The badge hangs into the space underneath. */
export function ProductTopContent({ product, toggleFullWidthImage, ...buttons }: ProductTopContentProps) {
  return (
    <ProductBackdrop approvalStatus={product.approvalStatus}>
      <InternetConnectionModal customWrapperStyles={styles.banner} />
      <View style={styles.bar}>
        <GoBackButton defaultNavScreen="ExploreHome" />
        <ProductActions product={product} {...buttons} />
      </View>
      <View style={styles.names}>
        <BrandAndCategoryInfo product={product} />
        <ProductTitle product={product} style={styles.title} />
        <ProductRating product={product} />
      </View>
      <ProductImage product={product} toggleFullWidthImage={toggleFullWidthImage} />
      <ApprovalStatus product={product} />
    </ProductBackdrop>
  )
}

interface ProductBackdropProps {
  approvalStatus: string
  children: ReactNode
}

/** The top of a screen about one product. */
export function ProductBackdrop({ approvalStatus, children }: ProductBackdropProps) {
  // Fills the round corners of the band: at the top of a screen they would look cut off.
  const backgroundColor = Colors.getPreviewProductBgColor(approvalStatus, 'primary')?.[0]
  return (
    <BackdropGradientWrapper
      approvalStatus={approvalStatus}
      type="primary"
      isSafeTopEdge
      containerStyle={[styles.block, { backgroundColor }]}
      gradientStyle={styles.gradient}
    >
      {children}
    </BackdropGradientWrapper>
  )
}

/** The heart, which leads to the user's lists, and the button that shares. */
export function ProductActions({
  product: { id, upc },
  handleOpenFavoritesModal,
  handleOpenAuthModal,
  location = 'PDP',
}: ProductActionsProps) {
  const isInLists = useIsInLists(id)
  return (
    <View style={styles.actions}>
      <LikeButton
        isFavorite={isInLists}
        openFavoritesModal={handleOpenFavoritesModal}
        openAuthModal={handleOpenAuthModal}
      />
      <ShareButton productId={id} upc={upc} location={location} />
    </View>
  )
}

/** "Soups by Green Valley": the brand leads to its page. */
export function BrandAndCategoryInfo({ product }: { product: CatalogProduct }) {
  const { brand, categories, approvalStatus } = product
  const style = [styles.origin, nameShadow(approvalStatus)]
  const navigation = useAppNavigation<'ProductDetails'>()
  const category = categories[0]?.name
  if (!brand?.name) return category ? <Text style={style}>{category}</Text> : null

  return (
    <Text style={style}>
      {category && `${category} by `}
      <Text role="link" onPress={() => navigation.navigate('BrandDetails', brand)} style={styles.brand}>
        {brand.name}
      </Text>
    </Text>
  )
}

interface ProductImageProps {
  product: CatalogProduct
  /** Without it the picture is no button. */
  toggleFullWidthImage?: () => void
  style?: StyleProp<ViewStyle>
  /** Shown over the picture. */
  children?: ReactNode
}

export function ProductImage({ product, toggleFullWidthImage, style, children }: ProductImageProps) {
  const { largeImage, mediumImage } = product
  const picture = largeImage ? (
    <Image
      source={{ uri: largeImage }}
      // The tile that led here has shown it.
      defaultSource={mediumImage ? { uri: mediumImage } : undefined}
      contentFit="contain"
      placeholderContentFit="contain"
      style={styles.picture}
    />
  ) : (
    <View style={[styles.picture, styles.noPicture]}>
      <EmptyImage />
    </View>
  )
  return (
    <View style={[styles.frame, style]}>
      {largeImage && toggleFullWidthImage ? (
        <Touchable aria-label="Enlarge the picture" onPress={toggleFullWidthImage} style={styles.picture}>
          {picture}
        </Touchable>
      ) : (
        picture
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingTop: 0, paddingBottom: 0, marginBottom: 54 },
  gradient: { height: '100%' },
  banner: { marginHorizontal: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
    marginBottom: 12,
  },
  actions: { flexDirection: 'row', gap: 12 },
  names: { alignItems: 'flex-start', marginBottom: 16 },
  origin: { marginBottom: 4, color: Colors.white, fontWeight: Fonts.weight.default },
  brand: { color: Colors.white, textDecorationLine: 'underline' },
  title: { marginBottom: 8 },
  frame: {
    width: '100%',
    maxWidth: 328,
    aspectRatio: 1,
    alignSelf: 'center',
    overflow: 'hidden',
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.cloudLight,
    borderRadius: 28,
    backgroundColor: Colors.white,
  },
  picture: { flex: 1, borderRadius: 21 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.cloudLight },
})
