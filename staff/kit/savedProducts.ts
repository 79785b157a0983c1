import { createReducer } from '@reduxjs/toolkit'
import { apiClient } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { UPDATE_PENDING_REVIEW_PRODUCTS_STATUSES } from '#/app/store/actionTypes'
import type { Action } from '#/app/store/buildAction'
import type { Id } from '#/features/lists/records'
import type { EmployeeProduct } from './employeeProduct'
import * as queueUpdates from './queueUpdates'

const { SUCCESS: MANY_JUDGED } = UPDATE_PENDING_REVIEW_PRODUCTS_STATUSES
const updateTypes: string[] = [MANY_JUDGED, ...Object.values(queueUpdates).map(({ type }) => type)]

/** Names what it is about in one of three ways. */
type Update = Action<{ product?: EmployeeProduct; productId?: Id; products?: Id[] }>
const isUpdate = (action: { type: string }): action is Update => updateTypes.includes(action.type)

/** The ids of all products that were saved since the app started: their records in the queues are out of date. */
export const savedProducts = createReducer([] as string[], builder =>
  builder.addMatcher(isUpdate, (saved, { payload: { product, productId, products } }) => {
    const ids = products ?? [product?.id ?? productId]
    return [...new Set([...saved, ...ids.map(String)])]
  }),
)

/**
 * Whether a listed record has to be read again before it is edited. A save sends every field, so that what the record
 * lacks would be lost. `saved` is the slice above.
 */
export const isOutdated = (product: EmployeeProduct, saved: string[]) =>
  product._class !== undefined || saved.includes(String(product.id))

/** The listed record with all that the server knows of the product. Throws when that can't be had. */
export const readProduct = async ({ _class, ...listed }: EmployeeProduct): Promise<EmployeeProduct> => {
  const reply = await apiClient.call<ServerReply & { product?: EmployeeProduct }>(
    endpointSchema.employee['product/id'].withId(encodeURIComponent(listed.id)),
    await headerRestJson(),
  )
  if (!succeeded(reply) || !reply.product) throw reply
  return { ...listed, ...reply.product }
}
