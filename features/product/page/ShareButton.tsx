import { StyleSheet } from 'react-native'
import { apiClient } from '#/app/api/apiClient'
import { showAlert } from '#/app/platform/alert'
import { logEvent } from '#/app/platform/analytics'
import { shareText } from '#/app/platform/share'
import { obfuscateId } from '#/app/sharedLinkId'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { ShareButtonIcon } from '#/features/lists/icons'
import { Touchable } from '#/ui/Touchable'
import { useOnePress } from '#/ui/useOnePress'

interface Props {
  productId: string
  upc: string
  /** Names the place of the button, for analytics. */
  location: string
  isFetching?: boolean
}

export function ShareButton({ productId, upc, location, isFetching }: Props) {
  const userId = useAppSelector(rootSelectors.getProfileId)
  const once = useOnePress()
  if (isFetching) return null

  const share = once(async () => {
    logEvent('share_product', { upc, userId, location })
    const url = `${apiClient.baseUrl}/product/${obfuscateId(String(productId))}`
    try {
      await shareText({ title: 'Share the product', url })
    } catch {
      showAlert('Error', 'Cannot share the product.')
    }
  })

  return (
    <Touchable aria-label="Share this product" disabled={!productId} onPress={share} style={styles.circle}>
      <ShareButtonIcon color={Colors.textTertiary} />
    </Touchable>
  )
}

const diameter = 32 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  circle: {
    width: diameter,
    height: diameter,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: diameter / 2,
    backgroundColor: Colors.white,
  },
})
