import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useExistingUser } from '#/app/session/useExistingUser'
import { useAppSelector } from '#/app/store/useAppSelector'
import { useFavoriteStoresFirst } from '#/features/explore/stores/favoriteStores'
import { areListsLoading, contentsOf, isAnythingLoading } from './contents'
import { type Contents, sectionsOf } from './sections'
import { useLoadContents } from './useLoadContents'

/** The catalogue's sections on the home, and their load. */
export function useExplore() {
  const navigation = useAppNavigation<'ExploreHome'>()
  const contents = useContents()
  const sections = sectionsOf(contents, navigation)
  const { isRefreshing, refresh } = useRefresh()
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

/** While it is held, gives the value from before. An unchanged value must stay the same object. */
const useHeld = <Value>(value: Value, isHeld: boolean) => {
  const [last, setLast] = useState(value)
  if (!isHeld && last !== value) setLast(value)
  return isHeld ? last : value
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
