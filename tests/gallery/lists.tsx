import { StyleSheet, View } from 'react-native'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { TovinStatusReview } from '#/app/statuses'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { favoritesIdsSuccess } from '#/features/lists/favoritesIds'
import { LikeButton } from '#/features/lists/tiles/LikeButton'
import { ProductItem } from '#/features/lists/tiles/ProductItem'
import { ListItem } from '#/ui/ListItem'
import { PagedList } from '#/ui/PagedList'
import { Text } from '#/ui/Text'
import { Page, Sample } from './Page'

const nothing = () => {}
const { isApproved, almostApproved, notDudovAdizivad, underReview } = TovinStatusReview

const ProductTiles = () => (
  <Page>
    <View style={styles.tiles}>
      <ProductItem id={1} name="oat milk" approvalStatus={isApproved} selected selectionMode />
      <ProductItem id={2} name="skim milk" approvalStatus={notDudovAdizivad} selectionMode />
      <ProductItem
        id={3}
        name="Organic unsweetened almond drink with vanilla, family pack"
        approvalStatus={almostApproved}
      />
      <ProductItem id={4} name="corn flakes" approvalStatus={underReview} selected />
    </View>
  </Page>
)

/** Two products of which the first is a favorite. */
const Hearts = () => {
  const dispatch = useAppDispatch()
  useOnComponentDidMount(() =>
    dispatch(favoritesIdsSuccess({ productIds: ['400001'], total: 1, listId: 210001 })),
  )
  return (
    <Page>
      <View style={styles.tiles}>
        {['400001', '400002'].map(id => (
          <ProductItem key={id} id={id} name={`Product ${id}`} handleOpenAuthModal={nothing} />
        ))}
      </View>
      {[true, false].map(isFavorite => (
        <Sample key={String(isFavorite)} name={isFavorite ? 'In a list' : 'In no list'}>
          <LikeButton isFavorite={isFavorite} openAuthModal={nothing} openFavoritesModal={nothing} />
        </Sample>
      ))}
    </Page>
  )
}

const milks = ['Oat milk', 'Skim milk', 'Almond drink', 'Kefir'].map((name, id) => ({ id, name }))

/** A list fills the place that it is given. */
const PagedLists = () => (
  <Page>
    {Object.entries({
      Loading: { items: [], paging: { isInitialFetching: true } },
      Failed: { items: [], paging: {}, hasFailed: true },
      Empty: { items: [], paging: {}, empty: <Text>No products yet</Text> },
      'Next page under way': { items: milks.slice(3), paging: { isMoreFetching: true } },
      'Two columns, at the end': { items: milks, paging: { isFinished: true }, columns: 2 },
    }).map(([name, settings]) => (
      <Sample key={name} name={name}>
        <View style={styles.list}>
          <PagedList {...settings} load={nothing} renderItem={milk => <ListItem data={milk} />} />
        </View>
      </Sample>
    ))}
  </Page>
)

const styles = StyleSheet.create({
  list: { height: 116 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -16 },
})

export const lists = { 'Product tiles': ProductTiles, Hearts, 'Paged lists': PagedLists }
