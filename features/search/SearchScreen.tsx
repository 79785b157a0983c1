import { StyleSheet, View } from 'react-native'
import { BaseStyle } from '#/ui/BaseStyle'
import { SearchView } from './results/SearchView'
import { Typeahead } from './typeahead/Typeahead'
import { useSearchScreen } from './useSearchScreen'

/** The search for products. */
export function SearchScreen() {
  const search = useSearchScreen()

  return (
    <BaseStyle safeEdges={['top']} internetConnectionModalStyles={styles.banner} style={styles.screen}>
      <View style={styles.page}>
        <Typeahead
          approvalStatuses={search.latestStatuses}
          onSubmit={search.handleSearchTerm}
          onFocus={search.closeFacet}
        >
          <SearchView search={search} />
        </Typeahead>
      </View>
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  banner: { marginBottom: 16 },
  page: { flex: 1, paddingTop: 24 },
})
