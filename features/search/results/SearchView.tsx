import { ScrollView, StyleSheet, View } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Fonts } from '#/app/theme'
import { Facets } from '#/features/search/facets/Facets'
import type { useSearchScreen } from '#/features/search/useSearchScreen'
import { Failure } from '#/ui/Failure'
import { Loader } from '#/ui/Loader'
import { HappySearchPlaceholder, NoResultsSearchPlaceholder } from '#/ui/placeholders'
import { ResetFilters } from '#/ui/ResetFilters'
import { Text } from '#/ui/Text'
import { FilterPanel } from './FilterPanel'
import { ProductsList } from './ProductsList'

interface Props {
  search: ReturnType<typeof useSearchScreen>
}

/** What was found, with the filters that narrow it. */
export function SearchView({ search }: Props) {
  const { latestSearchValue, latestWithFilters, isFetching } = useAppSelector(
    rootSelectors.getSearchAggregation,
  )
  const hasAnswer = latestSearchValue !== ''

  return (
    <View style={styles.view}>
      {(hasAnswer || isFetching) && (
        <>
          <View style={styles.total}>
            {hasAnswer && (
              <>
                <Text role="heading" numberOfLines={3} style={styles.term}>
                  Result for {latestSearchValue}
                </Text>
                <ResetFilters
                  disabled={!latestWithFilters || isFetching}
                  onPress={search.handleResetFilters}
                />
              </>
            )}
          </View>
          <FilterPanel search={search} />
        </>
      )}
      <View style={styles.output}>
        <SearchOutput onRetry={search.handleSearchTerm} />
      </View>
      <Facets facet={search.openFacet} onClose={search.closeFacet} onApply={search.handleApplyFilter} />
    </View>
  )
}

function SearchOutput({ onRetry }: { onRetry: (term: string) => void }) {
  const { products, term, latestSearchValue, isFetching } = useAppSelector(rootSelectors.getSearchAggregation)
  if (isFetching) return <Loader global />
  if (products.length > 0) return <ProductsList products={products} term={term} />
  if (latestSearchValue === '' && term !== '') return <Failure retry={() => onRetry(term)} />

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {term === '' ? (
        <HappySearchPlaceholder text="Search by product names, brands, categories, stores, ingredients and more." />
      ) : (
        <NoResultsSearchPlaceholder />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  total: {
    // Keeps its room while the first answer is on its way.
    minHeight: 22 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 24,
  },
  term: { flexShrink: 1, fontWeight: Fonts.weight.semiBold },
  output: { flex: 1 },
})
