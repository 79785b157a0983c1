import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Touchable } from '#/ui/Touchable'

const Star = makeIcon({
  width: 16,
  height: 16,
  viewBox: '0 0 17 16',
  isScaled: true,
  color: 'disabled',
  shapes: [
    'M8.5 .6L10.75 5.35L15.95 6.05L12.15 9.65L13.1 14.8L8.5 12.3L3.9 14.8L4.85 9.65L1.05 6.05L6.25 5.35Z',
  ],
})

interface StarProps {
  style?: StyleProp<ViewStyle>
  color?: string
  fillColor?: string
  width?: number
  height?: number
  /** The share of the star, from its left, that has the fill colour: 0 to 1. */
  fillPercent?: number
}

export const StarIcon = ({
  style,
  color,
  fillColor = Colors.black,
  width = 16,
  height = 16,
  fillPercent = 0,
}: StarProps) => (
  <View style={style}>
    <Star width={width} height={height} color={color} />
    <View style={[styles.fill, { width: width * Fonts.fontScale * fillPercent }]}>
      <Star width={width} height={height} color={fillColor} />
    </View>
  </View>
)

interface Props {
  rating?: number
  maxStars?: number
  size?: number
  containerStyle?: StyleProp<ViewStyle>
  ratingIconStyle?: StyleProp<ViewStyle>
  fillColor?: string
  /** Makes the stars buttons. */
  onRatingIconClick?: (rating: number) => void
}

/** A rating as a row of stars, the last of them filled in part. */
export function RatingIcons({
  rating = 0,
  maxStars = 5,
  size = 12,
  containerStyle,
  ratingIconStyle,
  fillColor,
  onRatingIconClick,
}: Props) {
  const places = Array.from({ length: maxStars }, (_, index) => index + 1)
  return (
    <View style={[styles.row, containerStyle]}>
      {places.map(place => {
        const star = (
          <StarIcon
            key={place}
            width={size}
            height={size}
            fillColor={fillColor}
            fillPercent={Math.min(Math.max(rating - place + 1, 0), 1)}
            style={[styles.star, ratingIconStyle]}
          />
        )
        if (!onRatingIconClick) return star
        return (
          <Touchable
            key={place}
            role="checkbox"
            aria-label={place === 1 ? '1 star' : `${place} stars`}
            aria-checked={place === rating}
            hitSlop={HIT_SLOP_ALL_DIRECTIONS}
            onPress={() => onRatingIconClick(place)}
          >
            {star}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  star: { marginHorizontal: 1 },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, overflow: 'hidden' },
})
