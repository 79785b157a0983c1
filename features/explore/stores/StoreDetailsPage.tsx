import type { RouteProp } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Id } from '#/app/ids'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import type { BrowsingRoutes } from '#/features/explore/routes'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { GoBackButton } from '#/ui/GoBackButton'
import { Loader } from '#/ui/Loader'
import { useTopVeil } from '#/ui/useTopVeil'
import { SearchResults } from './SearchResults'
import { StoreHeader } from './StoreHeader'
import { StoreTabs } from './StoreTabs'
import { activeStoreOf, getStoreDetailsActions } from './stores'
import { useScrollPlace } from './useScrollPlace'
import { useStoreScreen } from './useStoreScreen'

interface Props {
  route: RouteProp<BrowsingRoutes, 'StoreDetails'>
}

/** The key starts the screen over when a push message names another store. */
export const StoreDetailsPage = ({ route: { params } }: Props) => (
  <StorePage key={String(params.id)} {...params} />
)

/** One store: its aisles, its videos, and a search in it. */
function StorePage({ id, ...known }: BrowsingRoutes['StoreDetails']) {
  const { store, isLoading, load } = useStoreDetails(id)
  const name = known.name || store?.name || ''
  const search = useStoreScreen({ name })
  const { isSearchActive } = search
  const scrollPlace = useScrollPlace()
  const { onScroll, veil } = useTopVeil()

  return (
    <BaseStyle safeEdges={['top']} style={styles.screen}>
      <View style={styles.page}>
        <ScrollView
          {...scrollPlace.props}
          onScroll={event => {
            scrollPlace.props.onScroll(event)
            onScroll(event)
          }}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <StoreHeader name={name} image={known.image || store?.image} search={search} />
          <View style={[styles.tabs, isSearchActive && styles.hidden]}>
            {name !== '' ? (
              <StoreTabs id={id} name={name} scrollPlace={scrollPlace} />
            ) : isLoading ? (
              <Loader />
            ) : (
              <Failure retry={load} />
            )}
          </View>
          {isSearchActive && <SearchResults storeName={name} search={search} />}
        </ScrollView>
        {!isSearchActive && (
          <>
            {veil}
            <GoBackButton style={styles.back} />
          </>
        )}
      </View>
    </BaseStyle>
  )
}

const useStoreDetails = (id: Id) => {
  const dispatch = useAppDispatch()
  const { store, isFetchingDetails: isLoading } = useAppSelector(activeStoreOf(id))
  const load = () => dispatch(getStoreDetailsActions.request({ id }))
  useKeepLoaded(!store && !isLoading, load)
  return { store, isLoading, load }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
  page: { flex: 1 },
  content: { flexGrow: 1, backgroundColor: Colors.white },
  tabs: { flexGrow: 1 },
  hidden: { display: 'none' },
  /** Keeps the middle of the button in place when large text enlarges it. */
  back: {
    position: 'absolute',
    top: 15 - 5 * Fonts.fontScale,
    left: 17,
    borderWidth: 1,
    borderColor: Colors.primaryBorder,
  },
})
