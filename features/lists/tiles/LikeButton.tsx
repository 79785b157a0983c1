import { StyleSheet } from 'react-native'
import { useExistingUser } from '#/app/session/useExistingUser'
import { Colors, Fonts } from '#/app/theme'
import { ProductListIcon } from '#/ui/icons'
import { Touchable } from '#/ui/Touchable'

const DIAMETER = 32 + 10 * Fonts.fontScale

interface Props {
  openAuthModal: () => void
  openFavoritesModal: () => void
  /** Whether the product is in any list. */
  isFavorite?: boolean
  isFetching?: boolean
  disabled?: boolean
  /** Diameter. */
  size?: number
}

/** Opens the lists to which a product can be added. */
export function LikeButton({
  openAuthModal,
  openFavoritesModal,
  isFavorite = false,
  isFetching = false,
  disabled = false,
  size = DIAMETER,
}: Props) {
  const { guestUser } = useExistingUser()
  if (isFetching) return null

  return (
    <Touchable
      aria-label="Add to favorites"
      disabled={disabled}
      onPress={guestUser ? openAuthModal : openFavoritesModal}
      style={[styles.circle, { width: size, height: size }]}
    >
      <ProductListIcon fill={isFavorite ? Colors.liked : Colors.textTertiary} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: Colors.white,
  },
})
