import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useExistingUser } from '#/app/session/useExistingUser'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { LikeFulfilled, LikeUnfulfilled } from '#/ui/icons'
import { Touchable } from '#/ui/Touchable'

const LONGEST_WAIT = 3000
const DIAMETER = 22 + 10 * Fonts.fontScale

interface Props {
  openAuthModal: () => void
  favoritesAction: () => void
  isFavorite?: boolean
  /** Diameter. */
  size?: number
}

/** The heart of a product. It changes at once, then waits for the server to confirm. */
export function AddToFavoritesButton({
  openAuthModal,
  favoritesAction,
  isFavorite = false,
  size = DIAMETER,
}: Props) {
  const { guestUser } = useExistingUser()
  const [known, setKnown] = useState(isFavorite)
  const [isWaiting, setIsWaiting] = useState(false)
  if (isFavorite !== known) {
    setKnown(isFavorite)
    setIsWaiting(false)
  }

  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(() => setIsWaiting(false), LONGEST_WAIT)
    return () => clearTimeout(timer)
  }, [isWaiting])

  const press = () => {
    if (guestUser) {
      openAuthModal()
      return
    }
    setIsWaiting(true)
    favoritesAction()
  }

  const isFilled = isWaiting ? !known : known
  const Heart = isFilled ? LikeFulfilled : LikeUnfulfilled

  return (
    <Touchable
      aria-label={isFilled ? 'Remove from favorites' : 'Add to favorites'}
      activeOpacity={0.3}
      hitSlop={HIT_SLOP_ALL_DIRECTIONS}
      disabled={isWaiting}
      onPress={press}
      style={styles.area}
    >
      <View style={[styles.circle, isFilled && styles.filled, { width: size, height: size }]}>
        <Heart
          width={16 * Fonts.fontScale}
          height={14 * Fonts.fontScale}
          fill={isFilled ? Colors.turquoise : Colors.white}
        />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  area: { padding: 2 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: Colors.iconBackground,
  },
  filled: { backgroundColor: Colors.allIngredients },
})
