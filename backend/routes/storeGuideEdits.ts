/*
 * Serves the staff's reading and editing of store guides, each of which keeps a flat list of
 * product ids and sublists with product ids of their own. Requests are looked up and parsed first,
 * then the records in the shared state are changed in place or their array is replaced. Adding a
 * product puts it into the guide as well as into matching sublists. Removal runs the other way: a
 * sublist changes first, and the guides that hold it then drop what no sublist of theirs keeps.
 */
import type { Context } from 'hono'
import { arrange } from '#/backend/arrange'
import {
  change,
  demandById,
  readFlag,
  readIds,
  readName,
  readParts,
  readPicture,
  update,
} from '#/backend/changes'
import { describeCuratedList, describeStoreGuide } from '#/backend/descriptions'
import { findProducts, summarize } from '#/backend/products'
import { createList } from '#/backend/records/curatedLists'
import type { Product, StoreGuide } from '#/backend/records/types'
import { type ApiRoutes, readPage, takePage } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'
import { describeRetailer, readRetailer } from './curatedListEdits'

const NOT_FOUND = 'List not found'

/**
 * Builds new arrays on each call. addProduct and sublistsFor push into them in place, so a shared
 * constant would leak products from one guide into the next.
 */
const createBlankGuide = (id: number): StoreGuide => ({
  id,
  name: '',
  picture: '',
  isActive: false,
  storeId: '',
  retailerId: null,
  productIds: [],
  sublists: [],
})

/** What staff do with the shopping lists by store. */
export const storeGuideEditRoutes = (api: ApiRoutes, state: State) => {
  const findGuide = (id: unknown) => demandById(state.records.storeGuides, id, NOT_FOUND)

  const findSublist = (id: unknown) => {
    const { storeGuides } = state.records
    const sublist = demandById(
      storeGuides.flatMap(({ sublists }) => sublists),
      id,
      NOT_FOUND,
    )
    // Guides are matched by the sublist object itself, not by its id. Callers that remove the
    // sublist need this answer beforehand, since afterwards no guide would match.
    return { sublist, guides: storeGuides.filter(({ sublists }) => sublists.includes(sublist)) }
  }

  const describe = (context: Context, guide: StoreGuide) => ({
    ...describeStoreGuide(context, guide),
    ...describeRetailer(state.records, guide),
  })

  const describeAll = (context: Context) => ({
    categorizedTaLists: state.records.storeGuides.map(guide => describe(context, guide)),
    instacartRetailers: state.records.retailers,
  })

  /** Finds the sublists for the shelf of a product, or begins one for its whole aisle. */
  const sublistsFor = ({ sublists }: StoreGuide, { categoryId }: Product) => {
    const { records } = state
    const fitting = sublists.filter(({ shelfIds }) => shelfIds.includes(categoryId))
    // Stays undefined if the category is unknown or has no parent. Then no aisle is found, the
    // result is empty, and addProduct puts the product into the guide's own list alone.
    const aisleId = records.categories.find(({ id }) => id === categoryId)?.parentId
    const aisle = records.categories.find(({ id }) => id === aisleId)
    if (fitting.length > 0 || !aisle) return fitting
    const taken = sublists.flatMap(({ shelfIds }) => shelfIds)
    // The new sublist takes the shelves of the aisle that no other sublist has. If an aisle has
    // shelves A, B and C, and B is taken, a product on A begins a sublist for A and C. The
    // product's own shelf is sure to be among them, as a sublist holding it would have been
    // returned above.
    const shelfIds = records.categories
      .filter(({ id, parentId }) => parentId === aisle.id && !taken.includes(id))
      .map(({ id }) => id)
    const list = createList(records.nextId(), aisle.name, [])
    const sublist = { ...list, isOrderLinkActive: false, shelfIds }
    // This is the guide's own array, so the next product of the same aisle finds this sublist
    // instead of beginning a second one.
    sublists.push(sublist)
    return [sublist]
  }

  const addProduct = (guide: StoreGuide, product: Product) => {
    // Duplicates are checked list by list: a product that the guide already holds can still be
    // added to a sublist that lacks it.
    for (const list of [guide, ...sublistsFor(guide, product)])
      if (!list.productIds.includes(product.id)) list.productIds.push(product.id)
  }

  /** Removes products from the guides if none of the sublists holds them any more. */
  const dropProducts = (guides: StoreGuide[], ids: string[]) => {
    for (const guide of guides) {
      // Reads the sublists as they are now, so callers must change them before the call. With
      // guide products 1, 2 and 3, dropping 2 and 3 while some sublist still holds 3 leaves 1 and
      // 3. Ids that were not dropped stay even if no sublist has them.
      const left = new Set(guide.sublists.flatMap(({ productIds }) => productIds))
      guide.productIds = guide.productIds.filter(id => left.has(id) || !ids.includes(id))
    }
  }

  /** Changes the record that `find` gives, or makes a new one without it. */
  const save = (find?: (id: unknown) => StoreGuide) =>
    change(async context => {
      const { records } = state
      const form = await readForm(context)
      // Without `find` this is undefined, which marks the request as a creation for the rest of
      // the handler.
      const known = find?.(form.get('id'))
      const changes = {
        name: readName(form, !known),
        isActive: readFlag(form, 'isActive'),
        retailerId: readRetailer(records, form),
        picture: readPicture(records, form, 'image'),
      }
      // The form is read completely before anything is updated, so a reader that throws leaves the
      // guide as it was and uses up no id. A missing field adds no products.
      const added = readIds(form, 'productsToAdd', records.products, 'Product not found') ?? []
      const guide = update(known ?? createBlankGuide(records.nextId()), changes)
      for (const product of findProducts(records, added)) addProduct(guide, product)
      // A new guide joins the records last, once its fields and products are in place.
      if (!known) records.storeGuides.push(guide)
    })

  for (const role of ['admin', 'promoteddataentry']) {
    api.get(`/${role}/categorizedTaLists`, change(describeAll))
    api.get(
      `/${role}/categorizedTaList/:id`,
      change(context => {
        const guide = findGuide(context.req.param('id'))
        // Described separately and spread in last below, so this version of `taSublists` wins over
        // a field of that name from describe.
        const taSublists = guide.sublists.map(sublist => describeCuratedList(context, sublist))
        return { categorizedTaList: { ...describe(context, guide), taSublists } }
      }),
    )
    api.post(`/${role}/categorizedTaList/create`, save())
    api.post(`/${role}/categorizedTaList/update`, save(findGuide))
    api.post(
      `/${role}/categorizedTaList/priority`,
      change(async context => {
        const { taLists } = await readJson(context, { taLists: [''] })
        state.records.storeGuides = arrange(state.records.storeGuides, taLists)
        return describeAll(context)
      }),
    )
    api.delete(
      `/${role}/categorizedTaList/delete/:id`,
      change(context => {
        const deleted = findGuide(context.req.param('id'))
        state.records.storeGuides = state.records.storeGuides.filter(guide => guide !== deleted)
      }),
    )

    api.get(
      `/${role}/categorizedTaList/sublist/:id/products`,
      change(context => {
        const { productIds } = findSublist(context.req.param('id')).sublist
        const page = takePage(findProducts(state.records, productIds), readPage(context, 24))
        // The total counts the whole sublist, not the page, so the caller can tell how many pages
        // there are.
        return { products: summarize(context, state.records, page), total: productIds.length }
      }),
    )
    api.post(
      `/${role}/categorizedTaList/sublist/update`,
      change(async context => {
        const form = await readForm(context)
        const { sublist, guides } = findSublist(form.get('id'))
        const dropped = readParts(form, 'productsToDelete') ?? []
        // Must come before dropProducts, which would otherwise still find the dropped ids in this
        // sublist and keep them in the guides.
        update(sublist, {
          isActive: readFlag(form, 'isActive'),
          isOrderLinkActive: readFlag(form, 'isInstacartLinkActive'),
          productIds: sublist.productIds.filter(id => !dropped.includes(id)),
        })
        dropProducts(guides, dropped)
      }),
    )
    api.delete(
      `/${role}/categorizedTaList/sublist/delete/:id`,
      change(context => {
        const { sublist, guides } = findSublist(context.req.param('id'))
        // The sublist is detached from the guides first, so that its products no longer count as
        // held. Its own `productIds` stay intact and name the candidates for removal in the next
        // step.
        for (const guide of guides) guide.sublists = guide.sublists.filter(list => list !== sublist)
        dropProducts(guides, sublist.productIds)
      }),
    )
  }
}
