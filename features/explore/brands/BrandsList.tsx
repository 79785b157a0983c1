import { FlatList, StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { ListItem } from '#/ui/ListItem'
import { Loader } from '#/ui/Loader'
import { getBrandsActions } from './brands'

/** All brands by name. Those of the last time stay if they cannot be loaded. */
export function BrandsList() {
  const navigation = useAppNavigation<'BrandScreen'>()
  const dispatch = useAppDispatch()
  const { brands, isFetching } = useAppSelector(state => state.brands)
  const load = () => dispatch(getBrandsActions.request())
  useKeepLoaded(brands.length === 0 && !isFetching, load)

  return (
    <BaseStyle style={styles.screen}>
      {isFetching ? (
        <Loader />
      ) : (
        <FlatList
          data={brands}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <ListItem data={item} withoutImage onPress={() => navigation.navigate('BrandDetails', item)} />
          )}
          ListEmptyComponent={<Failure retry={load} />}
          contentContainerStyle={styles.rows}
        />
      )}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
  rows: { flexGrow: 1, gap: 16, paddingVertical: 16, paddingHorizontal: 24 },
})
