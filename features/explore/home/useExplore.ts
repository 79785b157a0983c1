import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useExistingUser } from '#/app/session/useExistingUser'
import { useAppSelector } from '#/app/store/useAppSelector'
import { useFavoriteStoresFirst } from '#/features/explore/stores/favoriteStores'
import { useHeld } from '#/features/explore/useHeld'
import { areListsLoading, contentsOf, isAnythingLoading, outcomeOf } from './contents'
import { type Contents, sectionsOf } from './sections'
import { useLoadContents } from './useLoadContents'

/** The catalogue's sections on the home, and their load. */
export function useExplore() {
  const navigation = useAppNavigation<'ExploreHome'>()
  const contents = useContents()
  const { isRefreshing, refresh } = useRefresh()

  const hasEnded = useAppSelector(outcomeOf) !== undefined
  const [isFirstLoad, setIsFirstLoad] = useState(true)
  if (isFirstLoad && hasEnded) setIsFirstLoad(false)
  const sections = sectionsOf(contents, navigation, isFirstLoad)
  useLayoutAnimation(contents)

  return { sections, isRefreshing, refresh }
}

const useContents = (): Contents => {
  const { existingUser } = useExistingUser()
  const contents = useAppSelector(contentsOf, shallowEqual)
  const isLoading = useAppSelector(isAnythingLoading)

  // Account holders see the old contents until the new ones are complete.
  const { listsByStore, aisles, stores } = contents
  const isHalfThere = isLoading && [listsByStore, aisles, stores].every(list => list.length === 0)
  const shown = useHeld(contents, isHalfThere && existingUser === true)

  return { ...shown, stores: useFavoriteStoresFirst(shown.stores, existingUser !== true) }
}

const useRefresh = () => {
  const load = useLoadContents()
  const isGuideLoading = useAppSelector(state => state.explore.isFetching)
  const isLoading = useAppSelector(areListsLoading)

  // Only a load that was asked for shows as a refresh, not the one at each start.
  const [isAskedFor, setIsAskedFor] = useState(false)
  if (isAskedFor && !isGuideLoading) setIsAskedFor(false)

  const refresh = () => {
    load()
    setIsAskedFor(true)
  }
  return { isRefreshing: isLoading || isAskedFor, refresh }
}
