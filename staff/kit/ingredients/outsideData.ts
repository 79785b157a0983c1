import { apiClient } from '#/app/api/apiClient'
import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { type ServerReply, succeeded } from '#/app/api/replies'
import type { Id } from '#/app/ids'

const { lookupExtendedProductData, searchBrands, trackProductUpdateWithExtendedData } =
  endpointSchema.employee

/** What another company's database says of a product. Empty fields are left out. */
export interface OutsideData {
  largeImage?: string
  name?: string
  brandName?: string
  ingredients?: string
}

interface LookupReply extends ServerReply {
  product?: { [Field in 'largeImage' | 'name' | 'ingredients']?: string | null } & {
    brand?: { name?: string | null } | null
  }
  lastCalledDate?: string | number | null
}

interface BrandsReply extends ServerReply {
  results?: { originalId: Id; type?: string }[]
}

/** `force` asks the outside databases again, in place of what is stored of them. */
export const lookUpOutside = async (upc: string, force?: boolean) => {
  const endpoint = lookupExtendedProductData.withId(encodeURIComponent(upc)).withParams(queryOf({ force }))
  const reply = await apiClient.call<LookupReply>(endpoint)
  if (!succeeded(reply)) return {}
  const { largeImage, name, brand, ingredients } = reply.product ?? {}
  const fields = Object.entries({ largeImage, name, brandName: brand?.name, ingredients })
  const known = fields.filter(([, value]) => value)
  return {
    data: known.length > 0 ? (Object.fromEntries(known) as OutsideData) : undefined,
    lastCalledDate: reply.lastCalledDate ? new Date(reply.lastCalledDate) : undefined,
  }
}

/** The id of our brand of that name. Stores are found as well, but a store is no brand. */
export const findBrandId = async (name: string) => {
  const { results } = await askServer<BrandsReply>(searchBrands, { json: { term: name, size: 1 } })
  const found = results?.[0]
  return found?.type === 'store' ? undefined : found?.originalId
}

/** Tells the server that the product takes over outside data. */
export const trackOutsideData = (upc: string) =>
  apiClient.call(trackProductUpdateWithExtendedData.withId(encodeURIComponent(upc)))
