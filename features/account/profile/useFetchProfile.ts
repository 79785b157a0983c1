import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useStore } from 'react-redux'
import { getProfileDetailsActions } from '#/app/session/profile'
import { useExistingUser } from '#/app/session/useExistingUser'
import type { RootState } from '#/app/store/rootState'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'

/** The profile of the signed-in user. Loads the account's details when the screen gains focus without them. */
export const useFetchProfile = () => {
  const { existingUser } = useExistingUser()
  const store = useStore<RootState>()

  // Reads the store only when it runs, so that a failed load is repeated at the next focus, not at once.
  const loadMissingDetails = useCallback(() => {
    const { found, isFetchingDetails } = rootSelectors.getProfile(store.getState())
    if (existingUser && !found && !isFetchingDetails) store.dispatch(getProfileDetailsActions.request())
  }, [store, existingUser])
  useFocusEffect(loadMissingDetails)

  return useAppSelector(rootSelectors.getProfile)
}
