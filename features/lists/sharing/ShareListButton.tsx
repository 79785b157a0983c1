import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { ShareButtonIcon } from '#/features/lists/icons'
import type { ProductListInfo } from '#/features/lists/records'
import { Touchable } from '#/ui/Touchable'
import { toastForThisUser } from '#/ui/toastConfig'
import { useOnePress } from '#/ui/useOnePress'
import { hasProducts, shareList } from './shareList'

interface Props {
  list: ProductListInfo
  isFetching: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Called instead of sharing if the list is empty. */
  onNoProducts: () => void
}

export function ShareListButton({ list: { id, name }, isFetching, containerStyle, onNoProducts }: Props) {
  const userId = useAppSelector(rootSelectors.getProfileId)
  const navigation = useNavigation()
  const once = useOnePress()
  if (isFetching || !id) return null

  const share = once(async () => {
    const tell = toastForThisUser()
    try {
      const isShareable = await hasProducts(id)
      if (!navigation.isFocused()) return
      if (isShareable) await shareList({ id, name }, 'lists', userId)
      else onNoProducts()
    } catch {
      tell('Something went wrong!')
    }
  })

  return (
    <Touchable
      aria-label={`Share ${name}`}
      hitSlop={HIT_SLOP_ALL_DIRECTIONS}
      onPress={share}
      style={[styles.circle, containerStyle]}
    >
      <ShareButtonIcon width={16} height={16} color={Colors.textTertiary} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
})
