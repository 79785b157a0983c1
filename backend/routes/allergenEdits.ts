/*
 * Lets two staff roles list, save and delete allergens, each under its own path prefix. A bulk
 * save works on a map of the present allergens, puts changed copies into it and replaces the
 * shared list only after the last check. Deleting also reaches into the user records, which refer
 * to allergens by id.
 */
import { change, demand, demandById, refuseIf, update } from '#/backend/changes'
import { describeIngredient } from '#/backend/ingredientChanges'
import type { Allergen } from '#/backend/records/types'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { readChanges } from '#/backend/requests'
import type { State } from '#/backend/state'

const sample = { id: '', displayName: '', description: '', relatedIngredients: [''] }

/**
 * Names that differ only in case or outer spaces count as the same, such as ` Milk ` and `milk`.
 */
const keyOf = ({ displayName }: { displayName: string }) => displayName.trim().toLowerCase()

/** What people are allergic to, as staff maintain it. Shoppers see changes at once. */
export const allergenEditRoutes = (api: ApiRoutes, state: State) => {
  const describe = ({ id, displayName, description, ingredientIds }: Allergen) => ({
    id,
    displayName,
    description,
    relatedIngredients: state.records.ingredients
      .filter(ingredient => ingredientIds.includes(ingredient.id))
      .map(describeIngredient),
  })

  for (const role of ['admin', 'promoteddataentry']) {
    api.get(`/${role}/getAllergens`, context =>
      succeed(context, { allergens: state.records.allergens.map(describe) }),
    )

    /** Carries out all changes or none. */
    api.post(
      `/${role}/allergens/bulk`,
      change(async context => {
        const { records } = state
        // Either list may be missing, and so may any field of an entry, which is then `undefined`.
        const { created = [], updated = [] } = await readChanges(context, {
          created: [sample],
          updated: [sample],
        })
        const saved = new Map(records.allergens.map(allergen => [allergen.id, allergen]))
        const save = (
          known: Allergen,
          { displayName, description, relatedIngredients }: (typeof created)[0],
        ) => {
          // Stays `undefined` when no ingredients were sent, whereas an empty list yields an empty
          // list.
          const ingredientIds = relatedIngredients?.map(
            wanted => demandById(records.ingredients, wanted, 'Ingredient not found').id,
          )
          // The copy keeps the stored allergen untouched if a later entry is refused.
          const allergen = update(
            { ...known },
            { displayName: displayName?.trim(), description, ingredientIds },
          )
          refuseIf(!allergen.displayName, 'Please specify the name of allergen!')
          saved.set(known.id, allergen)
        }
        // Looks in the map and not in the records, so a second change to the same id builds on the
        // first.
        for (const changes of updated)
          save(demand(saved.get(changes.id ?? ''), 'Allergen not found'), changes)
        for (const changes of created)
          save({ id: String(records.nextId()), displayName: '', description: '', ingredientIds: [] }, changes)

        const allergens = [...saved.values()]
        // Checked on the final result, so two allergens can swap names in one request. Three
        // allergens with two distinct names give 2 < 3 and are refused.
        refuseIf(new Set(allergens.map(keyOf)).size < allergens.length, 'Two allergens have the same name')
        records.allergens = allergens
      }),
    )

    /** Also succeeds if somebody else has deleted it already. */
    api.delete(
      `/${role}/allergen/delete/:id`,
      change(context => {
        const { records } = state
        const id = context.req.param('id')
        records.allergens = records.allergens.filter(allergen => allergen.id !== id)
        // Otherwise users would keep the id of an allergen that no longer exists.
        for (const user of records.users) user.allergenIds = user.allergenIds.filter(known => known !== id)
      }),
    )
  }

  /** There is nothing to rebuild: products are compared with the allergens whenever somebody asks for them. */
  api.post(
    '/catalog/index/loadAllergenIngredientIndex',
    change(() => {}),
  )
}
