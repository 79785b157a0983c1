import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { toggleSelectionModeAction } from '#/features/lists/favorites'
import { MenuIcon } from '#/features/lists/icons'
import { selectAllFavoritesAction } from '#/features/lists/productsFromList'
import { GoBackButton } from '#/ui/GoBackButton'
import { RoundButton } from '#/ui/RoundButton'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  isShared: boolean
  selectionMode: boolean
  isMenuDisplayed: boolean
  /** The sheet with the options of the list. */
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
}

/** The buttons over a list's title: back and menu or, during a selection, "Cancel" and "Select All". */
export function HeaderButtons({ isShared, selectionMode, isMenuDisplayed, bottomSheetModalRef }: Props) {
  const dispatch = useAppDispatch()

  const cancel = () => {
    dispatch(toggleSelectionModeAction(false))
    dispatch(selectAllFavoritesAction(false))
  }

  if (isShared)
    return (
      <View style={styles.row}>
        <GoBackButton style={styles.circle} defaultNavScreen="ExploreHome" />
      </View>
    )
  if (selectionMode)
    return (
      <View style={styles.row}>
        <TextButton text="Cancel" onPress={cancel} />
        <TextButton text="Select All" onPress={() => dispatch(selectAllFavoritesAction(true))} />
      </View>
    )
  return (
    <View style={styles.row}>
      <GoBackButton style={styles.circle} defaultNavScreen="Favorites" />
      {isMenuDisplayed && (
        <RoundButton
          aria-label="Options"
          onPress={() => bottomSheetModalRef.current?.present()}
          style={styles.circle}
        >
          <MenuIcon width={4 + 10 * Fonts.fontScale} height={4 + 10 * Fonts.fontScale} />
        </RoundButton>
      )}
    </View>
  )
}

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 16,
    left: 24,
    right: 24,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  circle: { borderWidth: 1, borderColor: Colors.primaryBorder },
  text: { color: Colors.accent, fontWeight: Fonts.weight.normal },
})
