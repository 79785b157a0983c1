import { apiClient } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { Id } from '#/features/lists/records'
import type { CatalogProduct } from './catalogProduct'

/** All that the server knows of a product, for staff who edit it. Throws if it can't be loaded. */
export const readStaffRecord = async <Product = CatalogProduct>(id: Id) => {
  const reply = await apiClient.call<ServerReply & { product?: Product }>(
    endpointSchema.employee['product/id'].withId(encodeURIComponent(id)),
    await headerRestJson(),
  )
  if (!succeeded(reply) || !reply.product) throw reply
  return reply.product
}
