import { type ComponentProps, memo, type ReactNode } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { PullToRefresh } from '#/app/platform/PullToRefresh'
import type { PageRequest } from '#/app/store/pagedSteps'
import { Colors } from '#/app/theme'
import type { Id, ProductSummary } from '#/features/lists/records'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { Loader } from '#/ui/Loader'
import { NextPageLoader } from '#/ui/NextPageLoader'
import { NotificationModal } from '#/ui/NotificationModal'
import { Text } from '#/ui/Text'
import { useAuthModal } from '#/ui/useAuthModal'
import { ProductItem } from './ProductItem'

interface Props {
  products: ProductSummary[]
  /** The last page that has arrived. */
  page?: number
  isInitialFetching?: boolean
  isMoreFetching?: boolean
  isRefreshing?: boolean
  isFinished?: boolean
  /** The first page could not be loaded. */
  hasFailed?: boolean
  /** Loads a page into the caller's state. */
  action: (request: PageRequest) => void
  withFavorites?: boolean
  selectionMode?: boolean
  onSelectItem?: (id: Id) => void
  /** Names the caller in the events of the prompt that its hearts open for guests. */
  screen?: string
  /** Stands in place of an empty grid. */
  children?: ReactNode
}

/** Products in two columns, loaded page by page. */
export function SeeAllLazy({
  products,
  page = 0,
  isInitialFetching = false,
  isMoreFetching = false,
  isRefreshing = false,
  isFinished = false,
  hasFailed = false,
  action,
  withFavorites,
  selectionMode = false,
  onSelectItem,
  screen,
  children,
}: Props) {
  const navigation = useAppNavigation<'FavoritesDetails'>()
  const { isAuthModalVisible, handleOpenAuthModal, handleCloseAuthModal, handleSignUp } = useAuthModal()
  useLayoutAnimation(products)

  const loadMore = () => {
    if (!isFinished && !isMoreFetching && !isRefreshing) action({ page: page + 1, isMoreFetching: true })
  }
  const press = (id: Id) => {
    if (selectionMode) onSelectItem?.(id)
    else navigation.navigate('ProductDetails', { id: String(id) })
  }

  const emptyGrid = hasFailed ? (
    <View style={styles.failure}>
      <Text role="alert">{GENERAL_FAILURE}</Text>
      <Button link onPress={() => action({ isInitialFetching: true })}>
        Try again
      </Button>
    </View>
  ) : (
    children
  )
  const grid =
    products.length > 0 ? (
      <FlatList
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Tile
            product={item}
            selectionMode={selectionMode}
            withFavorites={withFavorites}
            handleOpenAuthModal={handleOpenAuthModal}
            onPress={press}
            onLongPress={onSelectItem}
          />
        )}
        numColumns={2}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        refreshControl={
          <PullToRefresh refreshing={isRefreshing} onRefresh={() => action({ isRefreshing: true })} />
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        ListFooterComponent={isFinished ? null : <NextPageLoader isFetching={isMoreFetching} />}
      />
    ) : (
      emptyGrid
    )

  return (
    <BaseStyle style={styles.frame}>
      {isInitialFetching ? <Loader /> : grid}
      {!!screen && (
        <NotificationModal
          type="favoritesSignUp"
          eventKey={screen}
          isVisible={isAuthModalVisible}
          handleSubmit={handleSignUp}
          handleClose={handleCloseAuthModal}
        />
      )}
    </BaseStyle>
  )
}

interface TileProps
  extends Pick<
    ComponentProps<typeof ProductItem>,
    'selectionMode' | 'withFavorites' | 'handleOpenAuthModal'
  > {
  product: ProductSummary
  onPress: (id: Id) => void
  onLongPress?: (id: Id) => void
}

/** Kept as it is while further pages arrive: drawing hundreds of tiles again makes the grid stutter. */
const Tile = memo(({ product, onPress, onLongPress, ...rest }: TileProps) => (
  <ProductItem
    {...product}
    {...rest}
    onPress={() => onPress(product.id)}
    onLongPress={() => onLongPress?.(product.id)}
  />
))

const styles = StyleSheet.create({
  frame: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.white },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  grid: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 20 },
  row: { justifyContent: 'space-between' },
})
