import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RouteProp } from '@react-navigation/native'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Id } from '#/app/ids'
import type { PageRequest } from '#/app/store/pagedSteps'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Fonts } from '#/app/theme'
import { favoritesListIdOf } from '#/features/lists/favoritesIds'
import {
  productListProductsRequest,
  removeProductsByProductListIdRequest,
  selectItemFromProductList,
} from '#/features/lists/productsFromList'
import type { ListsRoutes } from '#/features/lists/routes'
import { ImportButton } from '#/features/lists/sharing/ImportButton'
import { SeeAllLazy } from '#/features/lists/tiles/SeeAllLazy'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { Title } from '#/ui/Title'
import { FavoritesSelection } from './FavoritesSelection'
import { HeaderButtons } from './HeaderButtons'
import { ListOptions } from './ListOptions'
import { NoProductsInList } from './NoProductsInList'
import { useListDetails } from './useListDetails'

interface Props {
  route: RouteProp<ListsRoutes, 'FavoritesDetails'>
}

/** The key starts the screen over when a link names another list, or the first heart has made the favorites. */
export function FavoritesDetailsScreen({ route: { params } }: Props) {
  const favoritesId = useAppSelector(state => favoritesListIdOf(state.favoritesIds))
  // Favorites that were opened before their first product came without an id.
  const { id = favoritesId, isShared } = params
  return <ListDetails key={`${isShared} ${id}`} {...params} id={id} />
}

function ListDetails(params: ListsRoutes['FavoritesDetails']) {
  const { id } = params
  const dispatch = useAppDispatch()
  const optionsSheet = useRef<BottomSheetModal>(null)
  const { selectionMode } = useAppSelector(rootSelectors.getFavorites)
  const contents = useAppSelector(rootSelectors.getProductsFromList)
  const { products, total } = contents
  const { title, storedName, type, isShared, isLoading, hasFailed } = useListDetails(params)
  const isCustom = type === 'custom'

  const loadPage = (request: PageRequest) => dispatch(productListProductsRequest({ id, ...request }))
  const selectProduct = (productId: Id) => dispatch(selectItemFromProductList({ id: productId }))
  const removeFavorites = (ids: Id[], removeAll: boolean) => {
    if (id)
      dispatch(removeProductsByProductListIdRequest({ listType: type, listId: id, products: ids, removeAll }))
  }

  return (
    <BaseStyle shouldShowNoConnectionModal={false} safeEdges={['top']} style={styles.screen}>
      <View style={styles.header}>
        <Title role="heading" numberOfLines={1} style={[styles.title, selectionMode && styles.lowTitle]}>
          {title}
        </Title>
        <HeaderButtons
          isShared={isShared}
          selectionMode={selectionMode}
          isMenuDisplayed={isCustom || total > 0}
          bottomSheetModalRef={optionsSheet}
        />
      </View>
      {contents.isRemoving ? (
        <Loader />
      ) : (
        <SeeAllLazy
          products={products}
          paging={{ ...contents, isInitialFetching: isLoading }}
          hasFailed={hasFailed}
          action={loadPage}
          withFavorites={false}
          selectionMode={selectionMode}
          onSelectItem={selectProduct}
        >
          <NoProductsInList title={title} isCustomList={isCustom} />
        </SeeAllLazy>
      )}
      {id && isShared && !isLoading && <ImportButton id={id} />}
      {selectionMode && products.length > 0 && (
        <FavoritesSelection
          products={products}
          total={total}
          selectedAll={contents.selectedAll}
          removeFavorites={removeFavorites}
        />
      )}
      {id && !isShared && (
        <ListOptions
          id={id}
          title={title}
          storedName={storedName}
          isCustom={isCustom}
          total={total}
          bottomSheetModalRef={optionsSheet}
        />
      )}
    </BaseStyle>
  )
}

/** As high as the round buttons beside it. */
const titleHeight = 30 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  header: { minHeight: 20 + titleHeight, paddingTop: 16, paddingBottom: 4 },
  title: {
    marginHorizontal: 30 + titleHeight,
    fontSize: Fonts.size.h5,
    lineHeight: titleHeight / Fonts.fontScale,
    fontWeight: Fonts.weight.normal,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  /** Puts the title under the texts that replace the buttons. */
  lowTitle: { marginTop: 30 * Fonts.fontScale },
})
