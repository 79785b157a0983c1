import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { Brand } from '#/features/explore/brands/brands'
import { useOpenRecord } from '#/staff/kit/lists/useOpenRecord'

/** The brand with all that its editor saves. */
const readBrand = async (id: Id) => {
  const endpoint = endpointSchema.catalog['navigation/brands']
    .withId(encodeURIComponent(id))
    .withParams(queryOf({ withRelated: true, withPriorityTags: true }))
  const reply = await askServer<ServerReply & { brand?: Brand }>(endpoint)
  return reply.brand
}

/** Opens a listed brand in its editor. */
export const useOpenBrand = () => {
  const navigation = useAppNavigation<'EditBrand'>()
  return useOpenRecord(readBrand, item => navigation.navigate('EditBrand', { item }))
}
