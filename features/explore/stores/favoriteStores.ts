import { useState } from 'react'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { getFavoriteStoresFromStorage } from '#/features/account/welcome/quizAnswers'
import { isSameId } from '#/features/lists/records'
import type { Store } from './stores'

const rankOf = ({ priority = Number.MAX_SAFE_INTEGER }: Store) => priority

const favoritesFirst = (stores: Store[], favoriteIds: string[]) => {
  const isFavorite = ({ id }: Store) => favoriteIds.some(favorite => isSameId(favorite, id))
  return [
    ...stores.filter(isFavorite).sort((one, other) => rankOf(one) - rankOf(other)),
    ...stores.filter(store => !isFavorite(store)),
  ]
}

/** Where it is wanted, the stores that the user named in the welcome quiz come first, by their rank. */
export const useFavoriteStoresFirst = (stores: Store[], isWanted: boolean) => {
  const [favoriteIds, setFavoriteIds] = useState<string[]>([])
  useOnComponentDidMount(() => getFavoriteStoresFromStorage().then(setFavoriteIds, () => undefined))

  return isWanted ? favoritesFirst(stores, favoriteIds) : stores
}
