import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ICON_SIZE } from '#/app/constants'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { logListEvent } from '#/features/lists/listEvents'
import { listsFailureText, productListRequest } from '#/features/lists/productLists'
import type { ProductListInfo } from '#/features/lists/records'
import { asSelectedList, useOpenList } from '#/features/lists/useOpenList'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { CloseIcon } from '#/ui/icons'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { CreateListSheet } from './CreateNewList'
import { Lists } from './Lists'

/** "My Lists": the favorites and the lists that the user made. */
export function Favorites() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'Favorites'>()
  const openList = useOpenList()
  const createSheet = useRef<BottomSheetModal>(null)
  const {
    list,
    page,
    error,
    isFetching,
    isInitialFetching,
    isMoreFetching,
    isFinished,
    isCreationFinished,
    isRemovingFinished,
  } = useAppSelector(rootSelectors.getProductList)

  const defaultLists = list.filter(({ listType }) => listType !== 'custom')
  const customLists = list.filter(({ listType }) => listType === 'custom')
  const isChanging = !isCreationFinished || !isRemovingFinished
  const load = () => dispatch(productListRequest({ isInitialFetching: true }))

  // Loads only in front. A list made on a product page is there already, with marks that a load would drop.
  const loadInFront = useEffectEvent(() => {
    if (navigation.isFocused() || isInitialFetching) load()
  })
  // Once when the screen opens, and after every creation.
  useEffect(() => {
    if (isCreationFinished) loadInFront()
  }, [isCreationFinished])

  const onSwitch = (opened: ProductListInfo) => {
    openList(asSelectedList(opened))
    logListEvent('cl_open', { listCategory: opened.listType })
    navigation.navigate('FavoritesDetails', { id: opened.id, name: opened.name, isShared: 0 })
  }

  return (
    <BaseStyle style={styles.screen}>
      {defaultLists.length > 0 && <Lists list={defaultLists} onSwitch={onSwitch} isFetching={isFetching} />}
      {customLists.length > 0 && !isChanging && (
        <Lists
          list={customLists}
          onSwitch={onSwitch}
          isFetching={isFetching}
          isCustom
          paging={{ arrivedPage: page, isMoreFetching, isFinished }}
          load={request => dispatch(productListRequest(request))}
        />
      )}
      <Loader size="small" isFetching={isChanging && !isFetching} />
      {list.length > 0 && customLists.length === 0 && !isFetching && (
        <ProductListCreateSection onPress={() => createSheet.current?.present()} />
      )}
      {error && list.length === 0 && !isFetching && (
        <View style={styles.failure}>
          <Text role="alert" style={styles.centered}>
            {listsFailureText(error)}
          </Text>
          <Button link onPress={load}>
            Try again
          </Button>
        </View>
      )}
      <Loader global isFetching={isFetching} />
      <CreateListSheet bottomSheetModalRef={createSheet} location="lists_cta" />
    </BaseStyle>
  )
}

/** Invites somebody who has no list of their own to make one. */
const ProductListCreateSection = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <Text role="heading" style={styles.heading}>
      Create Your First Custom List!
    </Text>
    <Text style={styles.text}>
      Organize your favorite products your way. Start a custom list for your next grocery trip or meal plan.
    </Text>
    <Touchable onPress={onPress} style={styles.button}>
      <CloseIcon size={ICON_SIZE.M} rotate={45} fill={Colors.white} />
      <Text style={styles.label}>Create new list</Text>
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 24 },
  failure: { flex: 1, justifyContent: 'center', gap: 16 },
  centered: { textAlign: 'center' },
  box: {
    marginTop: 24,
    padding: 16,
    gap: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.primaryBorder,
  },
  heading: { fontWeight: Fonts.weight.bold },
  text: { fontSize: Fonts.size.medium, lineHeight: 20, color: Colors.textSecondary },
  button: {
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 30,
    backgroundColor: Colors.accent,
  },
  label: { flexShrink: 1, textAlign: 'center', color: Colors.white, fontWeight: Fonts.weight.semiBold },
})
