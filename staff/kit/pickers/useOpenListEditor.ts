import { askServer } from '#/app/api/askServer'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { CategorizedTaList } from '#/features/explore/lists/categorizedTaLists'
import type { TaList } from '#/features/explore/lists/taLists'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { useOpenRecord } from '#/staff/kit/lists/useOpenRecord'
import type { Retailer } from './curatedLists'

const editors = { taList: 'EditTAList', categorizedTaList: 'EditCategorizedTAList' } as const

type Kind = keyof typeof editors

interface Lists {
  taList?: TaList
  categorizedTaList?: CategorizedTaList
}

/** Opens a curated list in its editor, which takes the whole record and the shops that can deliver what is on it. */
export const useOpenListEditor = (kind: Kind, instacartRetailers?: Retailer[]) => {
  const navigation = useAppNavigation<'EditTAList'>()
  const profile = useAppSelector(rootSelectors.getProfile)

  const read = async (id: Id) => {
    const endpoint = endpointByRole(profile, kind, 'admin', 'promoteddataentry')
    const reply = await askServer<ServerReply & Lists>(endpoint.withId(encodeURIComponent(id)))
    return reply[kind]
  }

  return useOpenRecord(read, item => {
    // Opened from a product, the editor doesn't know the other shops, and only shows the list's own one.
    const ownRetailer = item.instacartRetailer ? [item.instacartRetailer] : []
    navigation.navigate(editors[kind], { item, instacartRetailers: instacartRetailers ?? ownRetailer })
  })
}
