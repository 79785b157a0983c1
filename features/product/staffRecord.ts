import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import type { CatalogProduct } from './catalogProduct'

/** All that the server knows of a product, for staff who edit it. Throws if it can't be loaded. */
export const readStaffRecord = async <Product = CatalogProduct>(id: Id) => {
  const reply = await askServer<ServerReply & { product?: Product }>(
    endpointSchema.employee['product/id'].withId(encodeURIComponent(id)),
  )
  if (!reply.product) throw reply
  return reply.product
}
