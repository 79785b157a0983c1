import { useEffect, useEffectEvent, useState } from 'react'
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
import { usePausedSearch } from '#/staff/kit/pickers/search'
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

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderSearchForm title="Sellable Products" {...header} />
      {header.isLoading ? (
        <Loader />
      ) : (
        <ReorderList
          items={list.products}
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
          footer={foot}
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
  const [sortType, setSortType] = useState(SHOP_ORDER)
  const [typed, setTyped] = useState(list.searchText)

  const load = (request: Parameters<typeof getSellableProductsActions.request>[0]) =>
    dispatch(getSellableProductsActions.request({ sortType, ...request }))

  // The text of the last visit's search is still in the field, and is searched for again.
  usePausedSearch(typed, searchText => load({ isSearching: true, searchText }))
  const open = useEffectEvent(() => void (typed || load({ isInitialFetching: true })))
  useEffect(open, [])

  return {
    list,
    load,
    saveOrder: (products: typeof list.products) =>
      dispatch(setSellableProductsPriority({ ids: products.map(({ id }) => id) })),
    header: {
      isLoading: list.isInitialFetching || list.isSearching,
      search: {
        initialInput: typed,
        handleChange: setTyped,
        handleSearchCancel: () => {
          setTyped('')
          dispatch(cancelSellableProductsSearchAction())
          load({ isInitialFetching: true })
        },
      },
      sort: {
        sortValues,
        sortType,
        handleSort: (picked: string) => {
          setSortType(picked)
          load({ isInitialFetching: true, sortType: picked })
        },
      },
    },
  }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
})
