/*
 * Lets two staff roles list, create, change, reorder and delete the curated lists, and control
 * their order links. Each role gets the same handlers under its own prefix, all working on
 * `state.records.curatedLists`. `save` serves both creation and update, and the `describe` helpers
 * build on each other, from one list to the whole reply. The route that switches link availability
 * must stay ahead of `/taList/:id`, which would otherwise take its name for an id.
 */
import type { Context } from 'hono'
import { arrange } from '#/backend/arrange'
import {
  change,
  demandById,
  readFlag,
  readIds,
  readName,
  readPicture,
  readText,
  update,
} from '#/backend/changes'
import { describeCuratedList } from '#/backend/descriptions'
import { findProducts, summarize } from '#/backend/products'
import type { Records } from '#/backend/records/createRecords'
import { createList } from '#/backend/records/curatedLists'
import type { CuratedList } from '#/backend/records/types'
import type { ApiRoutes } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const NOT_FOUND = 'List not found'

/** The shop that delivers the list. "0" or a missing field stands for none. */
export const readRetailer = ({ retailers }: Records, form: FormData) => {
  // A missing field, an empty one and "0" all end as `null`. Any other text has to name a known
  // retailer.
  const wanted = readText(form, 'instacartRetailerId') || '0'
  return wanted === '0' ? null : demandById(retailers, wanted, 'Retailer not found').id
}

/**
 * With `retailerId` null nothing matches, so `instacartRetailer` is undefined and drops out of the
 * JSON.
 */
export const describeRetailer = ({ retailers }: Records, { retailerId }: { retailerId: number | null }) => ({
  instacartRetailer: retailers.find(({ id }) => id === retailerId),
})

/** What staff do with the shopping lists for everybody. */
export const curatedListEditRoutes = (api: ApiRoutes, state: State) => {
  const findList = (id: unknown) => demandById(state.records.curatedLists, id, NOT_FOUND)

  const describe = (context: Context, list: CuratedList) => ({
    ...describeCuratedList(context, list),
    ...describeRetailer(state.records, list),
  })

  const describeAll = (context: Context) => ({
    taLists: state.records.curatedLists.map(list => describe(context, list)),
    instacartRetailers: state.records.retailers,
  })

  const describeWhole = (context: Context, list: CuratedList) => ({
    taList: {
      ...describe(context, list),
      products: summarize(context, state.records, findProducts(state.records, list.productIds)),
    },
  })

  const renewLink = (list: CuratedList) => {
    // The version comes from the shared id counter, so each renewal gives a different link: list
    // 12 with 340 as the next id gets `/pages/delivery?list=12&version=340`.
    list.orderLink = `/pages/delivery?list=${list.id}&version=${state.records.nextId()}`
  }

  /** Changes the record that `find` gives, or makes a new one without it. */
  const save = (find?: (id: unknown) => CuratedList) =>
    change(async context => {
      const { records } = state
      const form = await readForm(context)
      const known = find?.(form.get('id'))
      // All fields are read before `update` runs, so a reader that throws leaves a known list as
      // it was and adds no new one.
      const changes = {
        name: readName(form, !known),
        isActive: readFlag(form, 'isActive'),
        isOrderLinkActive: readFlag(form, 'isInstacartLinkActive'),
        retailerId: readRetailer(records, form),
        productIds: readIds(form, 'products', records.products, 'Product not found'),
        picture: readPicture(records, form, 'image'),
      }
      if (known) return describeWhole(context, update(known, changes))
      const blank = { picture: '', isActive: false, isOrderLinkActive: false }
      const list = { ...createList(records.nextId(), '', []), ...blank }
      // This relies on `update` changing its first argument in place: the reply below describes
      // `list`, and a known list above is never put back into the array.
      records.curatedLists.push(update(list, changes))
      return describeWhole(context, list)
    })

  for (const role of ['admin', 'promoteddataentry']) {
    api.get(`/${role}/taLists`, change(describeAll))
    api.get(
      `/${role}/taList/changeInstacartLinksAvailability`,
      change(context => {
        // Anything but "true", including a missing parameter, turns the links of all lists off.
        const isOrderLinkActive = context.req.query('isInstacartLinksActive') === 'true'
        for (const list of state.records.curatedLists) list.isOrderLinkActive = isOrderLinkActive
      }),
    )
    api.get(
      `/${role}/taList/:id`,
      change(context => describeWhole(context, findList(context.req.param('id')))),
    )
    // Without a `find` function `known` stays undefined, so this route makes a new list even if
    // the form carries an id.
    api.post(`/${role}/taList/create`, save())
    api.post(`/${role}/taList/update`, save(findList))
    api.post(
      `/${role}/taList/priority`,
      change(async context => {
        const { taLists } = await readJson(context, { taLists: [''] })
        state.records.curatedLists = arrange(state.records.curatedLists, taLists)
        return describeAll(context)
      }),
    )
    api.delete(
      `/${role}/taList/delete/:id`,
      change(context => {
        const { records } = state
        // Looking the list up first lets an unknown id end in "List not found" instead of a
        // deletion that does nothing.
        const deleted = findList(context.req.param('id'))
        records.curatedLists = records.curatedLists.filter(list => list !== deleted)
      }),
    )
    api.post(
      `/${role}/regenerateInstacartLinks`,
      change(async context => {
        const { regenerateAll, taListIds } = await readJson(context, {
          regenerateAll: false,
          taListIds: [''],
        })
        // `map` resolves all ids before the first link is renewed, so one unknown id leaves every
        // link unchanged. With `regenerateAll` the ids are ignored.
        for (const list of regenerateAll ? state.records.curatedLists : taListIds.map(findList))
          renewLink(list)
      }),
    )
  }
}
