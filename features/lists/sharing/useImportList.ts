import { useState } from 'react'
import { apiClient } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { showToast } from '#/app/platform/toast'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { logListEvent } from '#/features/lists/listEvents'
import { productListRequest } from '#/features/lists/productLists'
import type { Id } from '#/features/lists/records'
import { useOpenList } from '#/features/lists/useOpenList'

interface ListImportResult extends ServerReply {
  listId?: Id
  listName?: string
}

const copyList = async (id: Id) => {
  const endpoint = endpointSchema.profile['favorites/v2/list/import'].withId(id)
  const reply = await apiClient.call<ListImportResult>(endpoint, await headerRestJson())
  const { listId, listName } = reply
  if (!succeeded(reply) || !listId || !listName) throw reply
  return { listId, listName }
}

/** Copies somebody's list to the user's own and opens the copy. */
export function useImportList(id: Id) {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'FavoritesDetails'>()
  const openList = useOpenList()
  const userId = useAppSelector(rootSelectors.getProfileId)
  const [isImporting, setIsImporting] = useState(false)

  const importList = async () => {
    setIsImporting(true)
    try {
      const { listId, listName } = await copyList(id)
      openList({ type: 'custom', title: listName, id: listId, isShared: 0 })
      dispatch(productListRequest({ isInitialFetching: true }))
      logListEvent('cl_share_import', { userId })
      navigation.replace('FavoritesDetails', { id: listId, name: listName, isShared: 0 })
    } catch {
      showToast('Something went wrong!')
    }
    setIsImporting(false)
  }

  return { isImporting, importList }
}
