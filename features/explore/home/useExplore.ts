import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'
import { shallowEqual } from 'react-redux'
import { useLayoutAnimation } from '#/app/layoutAnimation'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useConnectivity } from '#/app/platform/connectivity'
import { useExistingUser } from '#/app/session/useExistingUser'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { promotionsRequest } from '#/features/explore/promotions/promotions'
import { useFavoriteStoresFirst } from '#/features/explore/stores/favoriteStores'
import { areListsLoading, contentsOf, isAnythingLoading } from './contents'
import { type Contents, sectionsOf } from './sections'
import { exploreScreenRequest } from './shoppingGuide'

/** The catalogue's sections on the home, and their load. */
export function useExplore() {
  const navigation = useAppNavigation<'ExploreHome'>()
  const contents = useContents()
  const sections = sectionsOf(contents, navigation)
  const { isRefreshing, refresh } = useRefresh()

  useLayoutAnimation(contents)
  useLoadWhileEmpty(sections.length === 0, refresh)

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
  const dispatch = useAppDispatch()
  const isGuideLoading = useAppSelector(state => state.explore.isFetching)
  const isLoading = useAppSelector(areListsLoading)

  // Only a load that was asked for shows as a refresh, not the one at each start.
  const [isAskedFor, setIsAskedFor] = useState(false)
  if (isAskedFor && !isGuideLoading) setIsAskedFor(false)

  const refresh = () => {
    dispatch(exploreScreenRequest())
    dispatch(promotionsRequest())
    setIsAskedFor(true)
  }
  return { isRefreshing: isLoading || isAskedFor, refresh }
}

/** After a failed first load, each return to the empty home and each new connection starts another one. */
const useLoadWhileEmpty = (isEmpty: boolean, load: () => void) => {
  const isFocused = useIsFocused()
  const { isInternetReachable } = useConnectivity()
  const hasFailed = useAppSelector(
    ({ auth, explore }) =>
      !auth.isFetching && !explore.isFetching && (explore.isFinished || auth.error !== null),
  )

  const loadIfEmpty = useEffectEvent(() => {
    if (isEmpty && isFocused && hasFailed) load()
  })
  useEffect(() => {
    if (isFocused && isInternetReachable !== false) loadIfEmpty()
  }, [isFocused, isInternetReachable])
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => state === 'active' && loadIfEmpty())
    return () => listener.remove()
  }, [])
}
