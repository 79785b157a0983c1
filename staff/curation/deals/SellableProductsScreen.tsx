import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import {
  cancelSellableProductsSearchAction,
  getSellableProductsActions,
  SHOP_ORDER,
  setSellableProductsPriority,
} from '#/features/explore/sellable/sellableProducts'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { ReorderList } from '#/staff/kit/lists/ReorderList'
import { useSearchText } from '#/staff/kit/lists/useSearchText'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { Loader } from '#/ui/Loader'
import { NoResults } from '#/ui/placeholders'
import { useNextPage } from '#/ui/useNextPage'

const sortValues = [
  { label: 'Sellable', value: 'sellable' },
  { label: 'Shop', value: SHOP_ORDER },
]

/** What the maker sells, in the order of the shop. A search finds what could be sold, too. */
export function SellableProductsScreen() {
  const navigation = useAppNavigation<'SellableProducts'>()
  const { list, header, load, saveOrder } = useSellableProducts()
  const { loadMore, foot } = useNextPage(list, load)
  // After a failed search, the list still holds the products of before.
  const products = list.searchText === list.latestSearchValue ? list.products : []

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderSearchForm title="Sellable Products" {...header} />
      {header.isLoading ? (
        <Loader />
      ) : (
        <ReorderList
          items={products}
          renderItem={({ id, name, smallImage }, isDragged) => (
            <ProductListItem
              item={{ id, name, smallImage }}
              isDragged={isDragged}
              handlePress={() => navigation.navigate('EditSellableProduct', { id })}
            />
          )}
          onReorder={saveOrder}
          // Only the shop's own order can be changed: any other would replace it.
          isReorderable={list.latestSortType === SHOP_ORDER && !list.latestSearchValue && !list.isRefreshing}
          footer={products.length > 0 ? foot : null}
          empty={
            list.errorCounter ? (
              <Failure retry={() => load({ isSearching: true, searchText: list.searchText })} />
            ) : (
              <NoResults />
            )
          }
          onRefresh={() => load({ isRefreshing: true, searchText: list.searchText })}
          isRefreshing={list.isRefreshing}
          onEndReached={loadMore}
        />
      )}
    </BaseStyle>
  )
}

const useSellableProducts = () => {
  const dispatch = useAppDispatch()
  const list = useAppSelector(rootSelectors.getSellableProducts)
  const sortType = list.latestSortType

  const load = (request: Parameters<typeof getSellableProductsActions.request>[0]) =>
    dispatch(getSellableProductsActions.request({ sortType, ...request }))
  const search = (searchText: string) => load({ isSearching: true, searchText })
  const [text, setText] = useSearchText(list.searchText, search)

  // The text of the last visit's search is still in the field, and is searched for again.
  const open = useEffectEvent(
    () => void (text ? search(text) : load({ isInitialFetching: true, sortType: SHOP_ORDER })),
  )
  useEffect(open, [])

  return {
    list,
    load,
    saveOrder: (products: typeof list.products) =>
      dispatch(setSellableProductsPriority({ ids: products.map(({ id }) => id) })),
    header: {
      isLoading: list.isInitialFetching || list.isSearching,
      search: {
        text,
        onChangeText: setText,
        onCancel: () => {
          setText('')
          dispatch(cancelSellableProductsSearchAction())
          load({ isInitialFetching: true })
        },
      },
      sort: {
        sortValues,
        sortType,
        handleSort: (picked: string) => load({ isInitialFetching: true, sortType: picked }),
      },
    },
  }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
})
