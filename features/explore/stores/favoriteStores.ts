import { useState } from 'react'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { getFavoriteStoresFromStorage } from '#/features/account/welcome/quizAnswers'
import { favouriteStoresFirst, type Store } from './stores'

/** If wanted, puts the stores that the user named in the welcome quiz first, by their rank. */
export const useFavoriteStoresFirst = (stores: Store[], isWanted: boolean) => {
  const [favoriteIds, setFavoriteIds] = useState<string[]>([])
  useOnComponentDidMount(() => getFavoriteStoresFromStorage().then(setFavoriteIds, () => undefined))

  return isWanted ? favouriteStoresFirst(stores, favoriteIds) : stores
}
