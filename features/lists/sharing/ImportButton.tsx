import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useExistingUser } from '#/app/session/useExistingUser'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { logListEvent } from '#/features/lists/listEvents'
import { productListRequest } from '#/features/lists/productLists'
import { useOpenList } from '#/features/lists/useOpenList'
import { Button } from '#/ui/Button'
import { toastForThisUser } from '#/ui/toastConfig'
import { useSignUpPrompt } from '#/ui/useSignUpPrompt'

/** Shown under somebody else's list. A guest is asked to sign up first. */
export function ImportButton({ id }: { id: Id }) {
  const { guestUser } = useExistingUser()
  const { isImporting, importList } = useImportList(id)
  const { askForFavorites, signUpPrompt } = useSignUpPrompt('sharedList')

  return (
    <View style={styles.bar}>
      <Button
        onPress={guestUser ? askForFavorites : importList}
        loading={isImporting}
        loadingText="Importing..."
      >
        Import to My Lists
      </Button>
      {signUpPrompt}
    </View>
  )
}

interface ListImportResult extends ServerReply {
  listId?: Id
  listName?: string
}

const copyList = async (id: Id) => {
  const endpoint = endpointSchema.profile['favorites/v2/list/import'].withId(id)
  const reply = await askServer<ListImportResult>(endpoint)
  const { listId, listName } = reply
  if (!listId || !listName) throw reply
  return { listId, listName }
}

/** Copies somebody's list to the user's own and shows the copy in its place. */
function useImportList(id: Id) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { key } = useRoute()
  const openList = useOpenList()
  const userId = useAppSelector(rootSelectors.getProfileId)
  const [isImporting, setIsImporting] = useState(false)

  /** Puts the copy in place of the shared list, even if another screen lies over that by now. */
  const showCopy = (copy: { id: Id; name: string }) => {
    const stack = navigation.getState()
    if (!stack?.routes.some(route => route.key === key)) return
    if (navigation.isFocused()) openList({ type: 'custom', title: copy.name, id: copy.id, isShared: 0 })
    const showing = StackActions.replace('FavoritesDetails', { ...copy, isShared: 0 })
    navigation.dispatch({ ...showing, source: key, target: stack.key })
  }

  const importList = async () => {
    const tell = toastForThisUser()
    setIsImporting(true)
    try {
      const { listId, listName } = await copyList(id)
      showCopy({ id: listId, name: listName })
      dispatch(productListRequest({ isInitialFetching: true }))
      logListEvent('cl_share_import', { userId })
    } catch {
      tell('Something went wrong!')
    }
    setIsImporting(false)
  }

  return { isImporting, importList }
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingBottom: 20, paddingHorizontal: 24 },
})
