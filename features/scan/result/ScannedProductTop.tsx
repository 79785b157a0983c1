import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { CameraWithPlus } from '#/features/product/issue/CameraWithPlus'
import { ApprovalStatus } from '#/features/product/page/ApprovalStatus'
import { FullImageWithZoom } from '#/features/product/page/FullImageWithZoom'
import { ProductTitle } from '#/features/product/page/ProductTitle'
import { BrandAndCategoryInfo, ProductActions, ProductImage } from '#/features/product/page/ProductTopContent'
import { ProductRating } from '#/features/product/rating/ProductRating'
import { BOTTOM_SHEET_PREOPEN_POSITION, INITIAL_POSITION_FROM_BOTTOM } from '#/features/scan/scanner/layout'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { Touchable } from '#/ui/Touchable'

/** Room for the button that brings the sheet down, which only shows at the top of the screen. */
const ROOM_FOR_BUTTON = 54
const PADDING = 12
const PICTURE_MARGIN = 16
/** Room below the picture for the badge, which hangs out of it. */
const ROOM_FOR_BADGE = 40
const ROOM_FOR_SHOPS = 50 * Fonts.fontScale

interface Props {
  product: CatalogProduct
  animatedCallback: SharedValue<number>
  openFavorites: () => void
  openFavoritesAuthModal: () => void
  /** Missing if no photo is needed, or if none can be sent from here. */
  submitPhoto?: () => void
}

/** What people look for first: the product and its verdict. */
export function ScannedProductTop({
  product,
  animatedCallback,
  openFavorites,
  openFavoritesAuthModal,
  submitPhoto,
}: Props) {
  const { approvalStatus, largeImage } = product
  const [isFullWidth, setIsFullWidth] = useState(false)
  const toggleFullWidthImage = () => setIsFullWidth(isShown => !isShown)

  const { top, bottom } = useSafeAreaInsets()
  const padding = useAnimatedStyle(() => ({
    paddingTop: between(animatedCallback.get(), top + ROOM_FOR_BUTTON, PADDING),
  }))
  // The badge must show where the sheet first rests, so a small phone or large text shrinks the picture.
  const headHeight = useSharedValue(0)
  const hasShops = product.isSellable || product.isAmazonSellable
  const roomBelow = ROOM_FOR_BADGE + (hasShops ? ROOM_FOR_SHOPS : 0) + bottom
  const pictureSize = useAnimatedStyle(() => {
    const room = INITIAL_POSITION_FROM_BOTTOM - PADDING - headHeight.get() - PICTURE_MARGIN - roomBelow
    const atRest = Math.min(Math.max(room, 80), 328)
    return { maxWidth: between(animatedCallback.get(), 350, atRest) }
  })

  return (
    <BackdropGradientWrapper
      approvalStatus={approvalStatus}
      type="primary"
      containerStyle={styles.block}
      gradientStyle={styles.gradient}
    >
      <Animated.View style={padding}>
        <View onLayout={({ nativeEvent }) => headHeight.set(nativeEvent.layout.height)}>
          <BrandAndCategoryInfo product={product} />
          <ProductTitle product={product} />
          <View style={styles.row}>
            <View style={styles.rating}>
              <ProductRating product={product} />
            </View>
            <ProductActions
              product={product}
              handleOpenFavoritesModal={openFavorites}
              handleOpenAuthModal={openFavoritesAuthModal}
              location="ScanScreen"
            />
          </View>
        </View>
        <Animated.View style={[styles.picture, pictureSize]}>
          <ProductImage product={product} toggleFullWidthImage={toggleFullWidthImage} style={styles.frame}>
            {submitPhoto && <AddImageButton onPress={submitPhoto} />}
          </ProductImage>
        </Animated.View>
        <ApprovalStatus product={product} />
      </Animated.View>
      <FullImageWithZoom
        isVisible={isFullWidth}
        toggleFullWidthImage={toggleFullWidthImage}
        image={largeImage}
      />
    </BackdropGradientWrapper>
  )
}

/** A value between the one at the top of the screen and the one where the sheet first rests. */
const between = (position: number, atTop: number, atRest: number) => {
  'worklet'
  const range = [0, Math.max(BOTTOM_SHEET_PREOPEN_POSITION, 1)]
  return interpolate(position, range, [atTop, atRest], Extrapolation.CLAMP)
}

const AddImageButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    aria-label="Add a photo of this product"
    hitSlop={HIT_SLOP_ALL_DIRECTIONS}
    onPress={onPress}
    style={styles.addImage}
  >
    <CameraWithPlus width={36} height={28} />
  </Touchable>
)

const styles = StyleSheet.create({
  block: { paddingTop: 0, paddingBottom: 0 },
  gradient: { height: '100%' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 8,
  },
  rating: { flexShrink: 1 },
  picture: { width: '100%', marginTop: PICTURE_MARGIN, alignSelf: 'center' },
  frame: { maxWidth: '100%' },
  addImage: {
    position: 'absolute',
    top: 16,
    right: 16,
    padding: 12,
    borderRadius: 20,
    backgroundColor: Colors.shadowVeil,
  },
})
