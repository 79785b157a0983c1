import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { logListEvent } from '#/features/lists/listEvents'
import { failureText, productListRequest } from '#/features/lists/productLists'
import type { ProductListInfo } from '#/features/lists/records'
import { asSelectedList, useOpenList } from '#/features/lists/useOpenList'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { CreateListSheet } from './CreateListSheet'
import { FavoritesHeader } from './FavoritesHeader'
import { Lists } from './Lists'
import { ProductListCreateSection } from './ProductListCreateSection'

/** "My Lists": the favorites and the lists that the user made. */
export function Favorites() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation()
  const openList = useOpenList()
  const createSheet = useRef<BottomSheetModal>(null)
  const {
    list,
    page,
    error,
    isFetching,
    isMoreFetching,
    isFinished,
    isCreationFinished,
    isRemovingFinished,
  } = useAppSelector(rootSelectors.getProductList)

  const defaultLists = list.filter(({ listType }) => listType !== 'custom')
  const customLists = list.filter(({ listType }) => listType === 'custom')
  const isChanging = !isCreationFinished || !isRemovingFinished

  // Once when the screen opens, and after every creation.
  useEffect(() => {
    if (isCreationFinished) dispatch(productListRequest({ isInitialFetching: true }))
  }, [isCreationFinished, dispatch])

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
        <ProductListCreateSection bottomSheetModalRef={createSheet} />
      )}
      {error && list.length === 0 && !isFetching && (
        <Text role="alert" style={styles.failure}>
          {failureText(error)}
        </Text>
      )}
      <Loader global isFetching={isFetching} />
      <CreateListSheet bottomSheetModalRef={createSheet} location="lists_cta" />
    </BaseStyle>
  )
}

/** For the stacks in which the screen stands. */
export const favoritesOptions = { headerShown: true, header: () => <FavoritesHeader /> }

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 24 },
  failure: { marginTop: 62, textAlign: 'center' },
})
