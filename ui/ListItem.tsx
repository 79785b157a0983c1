import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Highlighter } from './Highlighter'
import { Image } from './Image'
import { ArrowIcon } from './icons'
import { Text } from './Text'
import { Touchable } from './Touchable'

interface ItemData {
  name: string
  /** An address, or a picture shipped with the app. */
  image?: string | number | null
}

interface Props<Data extends ItemData> {
  data: Data
  onPress?: (data: Data) => void
  onLongPress?: () => void
  withoutImage?: boolean
  /** Shown instead of the picture. */
  iconComponent?: ReactNode
  isImagePlaceholder?: boolean
  /** Colour of the picture's circle. */
  bgColor?: string
  isLoading?: boolean
  isHighlighted?: boolean
  searchText?: string
  /** Shown under the name. */
  middleComponent?: ReactNode
  withoutArrow?: boolean
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  imageStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ViewStyle>
  arrowStyle?: StyleProp<ViewStyle>
}

/** The row of menus and lists. */
export function ListItem<Data extends ItemData>({
  data,
  onPress,
  onLongPress,
  withoutImage = false,
  iconComponent,
  isImagePlaceholder = true,
  bgColor,
  isLoading = false,
  isHighlighted = false,
  searchText = '',
  middleComponent,
  withoutArrow = false,
  style,
  containerStyle,
  textStyle,
  imageStyle,
  iconStyle,
  arrowStyle,
}: Props<Data>) {
  const nameStyle = [styles.name, textStyle]

  return (
    <Touchable
      aria-label={isLoading ? data.name : undefined}
      activeOpacity={0.3}
      onPress={() => onPress?.(data)}
      onLongPress={onLongPress}
      style={[styles.item, style]}
    >
      <View style={[styles.row, containerStyle]}>
        {withoutImage ? null : iconComponent ? (
          <View style={[styles.icon, iconStyle]}>{iconComponent}</View>
        ) : (
          <Picture
            image={data.image}
            hasPlaceholder={isImagePlaceholder}
            style={[bgColor != null && { backgroundColor: bgColor }, imageStyle]}
          />
        )}
        <View style={styles.middle}>
          {isLoading ? (
            <ActivityIndicator size="small" color="gray" />
          ) : (
            <>
              {isHighlighted ? (
                <Highlighter
                  textToHighlight={data.name}
                  searchWords={[searchText]}
                  highlightStyle={styles.match}
                  numberOfLines={LARGEST_NUMBER_OF_LINES}
                  style={nameStyle}
                />
              ) : (
                <Text numberOfLines={LARGEST_NUMBER_OF_LINES} style={nameStyle}>
                  {data.name}
                </Text>
              )}
              {middleComponent}
            </>
          )}
        </View>
        {!withoutArrow && (
          <View style={[styles.arrow, arrowStyle]}>
            <ArrowIcon width={arrowSize} height={arrowSize} rotate={180} fill={Colors.textTertiary} />
          </View>
        )}
      </View>
    </Touchable>
  )
}

interface PictureProps {
  image: ItemData['image']
  hasPlaceholder: boolean
  style: StyleProp<ViewStyle>
}

function Picture({ image, hasPlaceholder, style }: PictureProps) {
  const placeholder = hasPlaceholder ? require('#/app/Images/product-placeholder.png') : undefined
  const source = typeof image === 'string' && image ? { uri: image } : image || placeholder

  return (
    <View style={[styles.circle, !image && styles.noImage, style]}>
      {source && <Image source={source} contentFit="contain" style={styles.image} />}
    </View>
  )
}

/** Large text takes as many lines as it needs. */
const LARGEST_NUMBER_OF_LINES = Fonts.fontScale > 1 ? undefined : 3
const arrowSize = 30 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  item: { width: '100%', borderBottomWidth: 1, borderBottomColor: Colors.primaryBorder },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  circle: { width: 41, height: 41, marginRight: 16, borderRadius: 20.5, overflow: 'hidden' },
  noImage: { backgroundColor: Colors.imageBgColor },
  image: { width: '100%', height: '100%' },
  icon: { minWidth: 24, minHeight: 24, marginRight: 16, alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, alignItems: 'flex-start' },
  name: { maxWidth: 250, fontWeight: Fonts.weight.semiBold },
  match: { fontWeight: Fonts.weight.semiBold },
  arrow: { width: 20, height: 20, marginLeft: 19, alignItems: 'center', justifyContent: 'center' },
})
