import { Platform, StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { LikeFulfilled, LikeUnfulfilled } from './icons'

interface Props {
  isFavorite: boolean
  /** Diameter of the badge. */
  size?: number
  heartSize?: number
  backgroundColor?: string
}

/** A heart on a round badge, filled for a favorite. It only shows: the caller makes it a button. */
export function LikeButtonView({ isFavorite, size, heartSize, backgroundColor = Colors.white }: Props) {
  const Heart = isFavorite ? LikeFulfilled : LikeUnfulfilled
  const diameter = size || 42

  return (
    <View style={[styles.badge, { width: diameter, height: diameter, backgroundColor }]}>
      <View style={styles.heart}>
        <Heart size={heartSize} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 42,
    ...Platform.select({
      android: { elevation: 1 },
      default: {
        shadowColor: 'rgb(26, 35, 32)',
        shadowOffset: { width: 0, height: 0 },
        shadowOpacity: 0.25,
        shadowRadius: 1,
      },
    }),
  },
  heart: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
