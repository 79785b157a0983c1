/*
 * Lets two staff roles search the ingredient dictionary, save entries in bulk and take a category
 * from an ingredient. Saving and judging are separate steps: the edits go through
 * `saveIngredients` and `removeCategory`, and products are judged again once the app posts to one
 * of the index routes, which both call `judgeChanged`.
 */
import { change, demand } from '#/backend/changes'
import {
  describeEntry,
  judgeChanged,
  removeCategory,
  sampleEntry,
  saveIngredients,
} from '#/backend/ingredientChanges'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import { readChanges } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

/** The dictionary of ingredients, as staff maintain it. */
export const ingredientEditRoutes = (api: ApiRoutes, state: State) => {
  for (const role of ['admin', 'promoteddataentry']) {
    api.get(`/${role}/getIngredients`, context => {
      // Both names are joined into one search text, so a term can match the display name or the
      // plain name.
      const found = search(
        state.records.ingredients,
        context.req.query('term') ?? '',
        ({ name, displayName }) => ({ name: `${displayName} ${name}` }),
      )
      const ingredients = takePage(found, readPage(context, 12)).map(describeEntry)
      return succeed(context, { ingredients, total: found.length })
    })

    api.post(
      `/${role}/ingredients/bulk`,
      change(async context => {
        const { created = [], updated = [] } = await readChanges(context, {
          created: [sampleEntry],
          updated: [sampleEntry],
        })
        // New entries lose any id that the request gave them, while updated ones must have one.
        // The combined array is complete before `saveIngredients` is called, so one updated entry
        // without an id stops the whole request, new entries included.
        saveIngredients(state.records, [
          ...created.map(entry => ({ ...entry, id: undefined })),
          ...updated.map(entry => ({ ...entry, id: demand(entry.id, 'Ingredient not found') })),
        ])
      }),
    )

    api.delete(
      `/${role}/ingredient/category/delete`,
      change(context => {
        const { ingredientId, categoryId } = context.req.query()
        removeCategory(state.records, ingredientId, categoryId)
      }),
    )
  }

  /** Products keep their old status until the app calls one of these. */
  for (const index of ['loadIngredientIndex', 'loadIngredientProductIndex'])
    api.post(
      `/catalog/index/${index}`,
      change(() => judgeChanged(state.records)),
    )
}
