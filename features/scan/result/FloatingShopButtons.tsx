import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { BuyNowButtons } from '#/features/product/shops/BuyNowButtons'
import { BOTTOM_SHEET_PREOPEN_POSITION } from '#/features/scan/scanner/layout'

/** The buttons are gone when the sheet has moved this far: its content has some too, further down. */
const REACH = 50

interface Props {
  product: CatalogProduct
  animatedCallback: SharedValue<number>
}

/** Shop buttons over the foot of the sheet, while it rests below the top. */
export function FloatingShopButtons({ product, animatedCallback }: Props) {
  const { bottom } = useSafeAreaInsets()
  const visibility = useAnimatedStyle(() => {
    const moved = Math.abs(animatedCallback.get() - BOTTOM_SHEET_PREOPEN_POSITION)
    return { opacity: 1 - Math.min(moved / REACH, 1), display: moved < REACH ? 'flex' : 'none' }
  })
  return (
    <Animated.View pointerEvents="box-none" style={[styles.place, { bottom: bottom + 6 }, visibility]}>
      <BuyNowButtons {...product} style={styles.row} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 24, right: 24 },
  row: { marginVertical: 0 },
})
