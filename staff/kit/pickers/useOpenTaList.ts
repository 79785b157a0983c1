import { apiClient } from '#/app/api/apiClient'
import { headerRestJson } from '#/app/api/headers'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { TaList } from '#/features/explore/lists/taLists'
import type { Id } from '#/features/lists/records'
import { useOnePress } from '#/ui/useOnePress'
import { endpointByRole } from '../endpointByRole'

interface Reply extends ServerReply {
  taList?: TaList
}

/** Opens a curated list in its editor, which takes the whole record. */
export const useOpenTaList = () => {
  const navigation = useAppNavigation<'EditTAList'>()
  const profile = useAppSelector(rootSelectors.getProfile)
  const once = useOnePress()

  const read = async (id: Id) => {
    const endpoint = endpointByRole(profile, 'taList', 'admin', 'promoteddataentry')
    const reply = await apiClient.call<Reply>(endpoint.withId(encodeURIComponent(id)), await headerRestJson())
    return succeeded(reply) ? reply?.taList : undefined
  }

  return once(async ({ id }: { id: Id }) => {
    const item = await read(id).catch(() => undefined)
    if (!navigation.isFocused()) return
    if (item) navigation.navigate('EditTAList', { item })
    else showGeneralNetworkErrorToast()
  })
}
