import { StyleSheet, View } from 'react-native'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { Colors, Fonts } from '#/app/theme'
import { Loader } from '#/ui/Loader'
import { NoResults } from '#/ui/placeholders'
import { Title } from '#/ui/Title'
import { ProductGrid } from './ProductGrid'
import type { ProductSearch } from './useStoreScreen'

interface Props {
  storeName: string
  search: ProductSearch
}

/** What a search within a store has found. Scrolls with the screen around it. */
export function SearchResults({ storeName, search }: Props) {
  const { searchItems, isSearchFetching, latestSearchValue } = search
  useLayoutAnimation(isSearchFetching)
  if (isSearchFetching) return <Loader customStyles={styles.loader} />

  const place = `${storeName} Market`
  return (
    <View style={styles.area}>
      {searchItems.length > 0 ? (
        <>
          <Title role="heading" style={styles.title}>
            {latestSearchValue ? `Results for “${latestSearchValue}” In ${place}` : place}
          </Title>
          <ProductGrid products={searchItems} eventKey="searchInCategory" />
        </>
      ) : (
        latestSearchValue !== '' && <NoResults />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  loader: { minHeight: 240 },
  area: { flexGrow: 1, paddingBottom: 24, backgroundColor: Colors.white },
  title: {
    marginVertical: 16,
    marginHorizontal: 24,
    fontSize: Fonts.size.h5,
    lineHeight: 26,
    fontWeight: Fonts.weight.bold,
  },
})
