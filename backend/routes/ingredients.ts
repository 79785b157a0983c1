/*
 * Serves the searchable ingredient guide, the categories that verdicts are given for, and the
 * user's choice of allergens. The choice is kept as `allergenIds` on the user, where
 * `replyWithAllergens` reads it to mark the chosen ones. The search uses the same user to flag
 * ingredients that hold something to avoid, so a saved choice shows up in later searches.
 */
import type { Context } from 'hono'
import { IngredientsStatus } from '#/app/statuses'
import { allergensOf, holdsAny } from '#/backend/products'
import { verdictCategoryIds } from '#/backend/records/ingredients'
import type { Ingredient } from '#/backend/records/types'
import { type Api, type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

/**
 * One verdict that is no longer under review is enough. An ingredient without verdicts counts as
 * not judged.
 */
export const isJudged = ({ verdicts }: Ingredient) =>
  verdicts.some(({ approvalStatus }) => approvalStatus !== IngredientsStatus.underReview)

/** The ingredient guide, and what its reader is allergic to. */
export const ingredientRoutes = (api: ApiRoutes, state: State) => {
  /** Only staff ask for `allIngredientStatuses`: shoppers see what has a verdict. */
  api.post('/catalog/search/ingredient', async context => {
    const sample = { term: '', from: 0, size: 40, allIngredientStatuses: false, categoriesIds: [''] }
    const { term, from, size, allIngredientStatuses, categoriesIds } = await readJson(context, sample)
    // An empty `categoriesIds` means no filter by category. The two conditions are independent: an
    // ingredient judged in category A and still under review in B is also found when only B is
    // asked for.
    const offered = state.records.ingredients.filter(
      ingredient =>
        (allIngredientStatuses || isJudged(ingredient)) &&
        (categoriesIds.length === 0 ||
          ingredient.verdicts.some(({ categoryId }) => categoriesIds.includes(categoryId))),
    )
    const found = search(offered, term, ({ name, displayName }) => ({ name: `${displayName} ${name}` }))
    const avoided = allergensOf(context.var.user, state.records)
    // `from` counts ingredients, not pages: with `from` 40 and `size` 40 this gives the 41st to
    // the 80th match. `total` still counts all matches.
    const ingredients = found.slice(from, from + size).map(ingredient => ({
      id: ingredient.id,
      name: ingredient.name,
      displayName: ingredient.displayName,
      isUserAllergen: holdsAny(ingredient, avoided),
      ingredientCategoryInfoList: ingredient.verdicts.map(({ categoryId, approvalStatus, description }) => ({
        categoryId,
        approvalStatus,
        description,
      })),
    }))
    return succeed(context, { ingredients, total: found.length })
  })

  api.get('/catalog/navigation/getIngredientsCategories', context => {
    // The reply follows the order of the category records, not that of `verdictCategoryIds`.
    const categories = state.records.categories.filter(({ id }) => verdictCategoryIds.includes(id))
    return succeed(context, { categories: categories.map(({ id, name }) => ({ id, name })) })
  })

  const replyWithAllergens = (context: Context<Api>) => {
    const { allergenIds } = context.var.user
    // All allergens are listed, chosen or not, so the app can show the full choice from one reply.
    const allergens = state.records.allergens.map(({ id, displayName }) => ({
      id,
      displayName,
      chosenByUser: allergenIds.includes(id),
    }))
    return succeed(context, { allergens: takePage(allergens, readPage(context, 1000)) })
  }

  api.get('/profile/personalAllergens', replyWithAllergens)

  api.post('/profile/personalAllergens', async context => {
    const { allergensIds } = await readJson(context, { allergensIds: [''] })
    const isKnown = (wanted: string) => state.records.allergens.some(({ id }) => id === wanted)
    // One unknown id refuses the request before anything is stored. An empty array passes this
    // check and clears the choice.
    if (!allergensIds.every(isKnown)) return refuse(context, 'Allergen not found')
    // The new ids replace the old ones entirely, so the app has to send the full choice each time.
    context.var.user.allergenIds = allergensIds
    return replyWithAllergens(context)
  })
}
