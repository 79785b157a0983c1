import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { CustomHeader } from '#/ui/CustomHeader'
import { CloseIcon } from '#/ui/icons'
import { RoundButton } from '#/ui/RoundButton'
import { CreateListSheet } from './CreateNewList'

export function FavoritesHeader() {
  const isRemoving = useAppSelector(state => state.favorites.isRemoving)
  const createSheet = useRef<BottomSheetModal>(null)

  return (
    <CustomHeader title="My Lists">
      <RoundButton
        aria-label="Create new list"
        disabled={isRemoving}
        onPress={() => createSheet.current?.present()}
        style={styles.add}
      >
        <CloseIcon size={12 + 20 * Fonts.fontScale} rotate={45} fill={Colors.textTertiary} />
      </RoundButton>
      <CreateListSheet bottomSheetModalRef={createSheet} location="lists_header" />
    </CustomHeader>
  )
}

const styles = StyleSheet.create({
  add: { borderWidth: 1, borderColor: Colors.primaryBorder },
})
