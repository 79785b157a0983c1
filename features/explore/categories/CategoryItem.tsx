import { StyleSheet, View } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

export const EDGE_PADDING = 24
export const PADDING_BETWEEN_PRODUCTS = 10
/** Three tiles fill the screen. */
export const PRODUCT_WIDTH = (WINDOW_WIDTH - 2 * EDGE_PADDING - 2 * PADDING_BETWEEN_PRODUCTS) / 3

interface Props {
  name: string
  image?: string
  index: number
  isLast: boolean
  onNavigateToCategoryDetails: () => void
}

/** A category as a tile of the carousel. */
export const CategoryItem = ({ name, image, index, isLast, onNavigateToCategoryDetails }: Props) => (
  <Touchable
    aria-label={name}
    activeOpacity={0.3}
    onPress={onNavigateToCategoryDetails}
    style={[styles.tile, index === 0 && styles.first, isLast && styles.last]}
  >
    {image ? (
      <Image source={{ uri: image }} contentFit="contain" style={styles.picture} />
    ) : (
      <View style={[styles.picture, styles.noPicture]} />
    )}
    <Text numberOfLines={LARGEST_NUMBER_OF_LINES} maxFontSizeMultiplier={LARGEST_SCALE} style={styles.name}>
      {name}
    </Text>
  </Touchable>
)

/** Larger letters would break long words in two. */
const LARGEST_SCALE = 1.4
/** Large text takes as many lines as it needs. */
const LARGEST_NUMBER_OF_LINES = Fonts.fontScale > 1 ? undefined : 3

const styles = StyleSheet.create({
  tile: { width: PRODUCT_WIDTH, marginRight: PADDING_BETWEEN_PRODUCTS },
  first: { marginLeft: EDGE_PADDING },
  last: { marginRight: EDGE_PADDING },
  picture: { width: '100%', aspectRatio: 1 },
  noPicture: { backgroundColor: Colors.light },
  name: { marginTop: 8, fontSize: Fonts.size.medium, fontWeight: Fonts.weight.normal },
})
