/*
 * Lets two staff roles create, change, order, merge and delete brands, and edit the spotlight.
 * Requests are read and checked first, then the shared records are changed. Products, other brands
 * and the spotlight refer to brands by id, so a brand is deleted only together with a replacement
 * that takes over these references.
 */
import { exchange } from '#/backend/arrange'
import {
  change,
  demandById,
  readFlag,
  readIds,
  readLink,
  readName,
  readParts,
  readPicture,
  readText,
  refuseIf,
  update,
} from '#/backend/changes'
import { describeBrand, describeBrandInFull, describeSpotlight } from '#/backend/descriptions'
import { readStatus } from '#/backend/productChanges'
import { createBlankBrand } from '#/backend/records/brands'
import type { Brand } from '#/backend/records/types'
import type { ApiRoutes } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const NOT_FOUND = 'Brand not found'

/** What staff do with brands and the deal of the day. */
export const brandEditRoutes = (api: ApiRoutes, state: State) => {
  // Reads the list anew at each call, because ordering and merging brands put a new array in its
  // place.
  const findBrand = (id: unknown) => demandById(state.records.brands, id, NOT_FOUND)

  /** Changes the record that `find` gives, or makes a new one without it. */
  const save = (find?: (id: unknown) => Brand) =>
    change(async context => {
      const { records } = state
      const form = await readForm(context)
      // Without `find` there is no known brand, which makes the name required and a new record
      // necessary.
      const known = find?.(form.get('id'))
      const status = readText(form, 'approvalStatus')
      // All fields are read before the brand is touched, so a value that is refused leaves it
      // unchanged. An empty status counts as one that was not sent.
      const changes = {
        name: readName(form, !known),
        description: readText(form, 'description'),
        approvalStatus: status ? readStatus(status) : undefined,
        isPriority: readFlag(form, 'isPriority'),
        priorityTags: readParts(form, 'priorityTags'),
        isFeatured: readFlag(form, 'isFeatured'),
        isFeaturedEnabled: readFlag(form, 'isFeaturedEnabled'),
        relatedBrandIds: readIds(form, 'relatedBrands', records.brands, 'A related brand is gone'),
        picture: readPicture(records, form, 'image'),
      }
      const brand = update(known ?? createBlankBrand(String(records.nextId()), ''), changes)
      // A known brand is already in the list and was changed in place; only a new one has to be
      // added.
      if (!known) records.brands.push(brand)
      return { brand: describeBrandInFull(context, records, brand) }
    })

  /** Replaces the brands by the one that stays, wherever they are named, and deletes them. */
  const combine = (replacedIds: string[], stayingId: string) => {
    const { records } = state
    const replace = (id: string) => (replacedIds.includes(id) ? stayingId : id)
    // Several replaced brands can end up as the same one, so duplicates are dropped: with A and B
    // replaced by C, the list A, B, C becomes just C.
    const replaceAll = (ids: string[]) => [...new Set(ids.map(replace))]
    for (const product of records.products) product.brandId = replace(product.brandId)
    records.brands = records.brands.filter(({ id }) => !replacedIds.includes(id))
    // The staying brand may have been related to a replaced one and would now name itself, so its
    // own id is taken out.
    for (const brand of records.brands)
      brand.relatedBrandIds = replaceAll(brand.relatedBrandIds).filter(id => id !== brand.id)
    records.spotlight.brandId = replace(records.spotlight.brandId)
    records.spotlight.relatedBrandIds = replaceAll(records.spotlight.relatedBrandIds)
  }

  for (const role of ['admin', 'promoteddataentry']) {
    api.post(`/${role}/brand/create`, save())
    api.post(`/${role}/brand/update`, save(findBrand))

    api.post(
      `/${role}/brand/featured/priority`,
      change(async context => {
        const { brands: ids } = await readJson(context, { brands: [''] })
        state.records.brands = exchange(state.records.brands, ids)
        // The reply lists the featured brands in their new order, though the order is kept for all
        // brands.
        const featured = state.records.brands.filter(({ isFeatured }) => isFeatured)
        return { brands: featured.map(brand => describeBrand(context, brand)) }
      }),
    )

    api.post(
      `/${role}/brands/delete`,
      change(async context => {
        const { brandsToDelete } = await readJson(context, {
          brandsToDelete: [{ brandIdsToDelete: [''], replacementBrandId: '' }],
        })
        // Collected over all groups, since a brand that replaces others in one group must not be
        // deleted by another. Replacing A by B and B by C in one request is therefore refused.
        const goneIds = brandsToDelete.flatMap(({ brandIdsToDelete }) => brandIdsToDelete)
        const isComplete =
          goneIds.length > 0 &&
          brandsToDelete.every(({ replacementBrandId: id }) => id && !goneIds.includes(id))
        refuseIf(!isComplete, 'Please choose the brands to replace and another one that stays')
        // Every id is looked up before the first merge. An unknown one found later would leave
        // some brands merged and others not.
        for (const id of goneIds) findBrand(id)
        for (const { replacementBrandId } of brandsToDelete) findBrand(replacementBrandId)
        for (const { brandIdsToDelete, replacementBrandId } of brandsToDelete)
          combine(brandIdsToDelete, replacementBrandId)
      }),
    )

    api.post(
      `/${role}/brand/spotlight/update`,
      change(async context => {
        const { records } = state
        const form = await readForm(context)
        const brandId = readText(form, 'brandId')
        // Only a brand that was actually named is looked up; an empty or missing id is passed on
        // as it is.
        update(records.spotlight, {
          brandId: brandId ? findBrand(brandId).id : brandId,
          relatedBrandIds: readIds(form, 'relatedBrands', records.brands, 'A related brand is gone'),
          isSpotlightEnabled: readFlag(form, 'isSpotlightEnabled'),
          promoDetail: readText(form, 'promoDetail'),
          detailPagePromoDetail: readText(form, 'detailPagePromoDetail'),
          isPromoNeeded: readFlag(form, 'isPromoNeeded'),
          promoCode: readText(form, 'promoCode'),
          buttonText: readText(form, 'buttonText'),
          detailPageButtonText: readText(form, 'detailPageButtonText'),
          buttonUrl: readLink(form, 'buttonUrl'),
          description: readText(form, 'description'),
          expirationDetail: readText(form, 'expirationDetail'),
          picture: readPicture(records, form, 'image'),
        })
        return { spotlightBrand: describeSpotlight(context, records, true) }
      }),
    )
  }
}
