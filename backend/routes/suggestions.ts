import { createReader, isDecided } from '#/backend/products'
import { UNSORTED_ID } from '#/backend/records/categories'
import { verdictOn } from '#/backend/records/ingredients'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'
import { isJudged } from './ingredients'
import { hasOne } from './search'

/** The first few results of a kind, or undefined, so that the app shows no heading for them. */
const suggest = <Item>(items: Item[], describe: (item: Item) => object) => {
  const suggested = [...new Set(items)].slice(0, 10).map(describe)
  return suggested.length > 0 ? suggested : undefined
}

/** People search for bread, whether it comes by the loaf or in packs of three. */
const withoutPack = (name: string) => name.replace(/,.*/, '')

/** What people may be looking for while they type. */
export const suggestionRoutes = (api: ApiRoutes, state: State) => {
  /** Searches all kinds at once, since typos are allowed only if nothing at all matches exactly. */
  const findAnything = (term: string) => {
    const { brands, stores, categories, ingredients, products } = state.records
    const read = createReader(state.records)
    const shownCategories = categories.filter(({ id }) => id !== UNSORTED_ID)
    const found = search(
      [
        ...products.filter(isDecided).map(product => ({ product, ...read(product) })),
        ...[...brands, ...stores].map(brand => ({ brand, name: brand.name })),
        ...shownCategories.map(category => ({ category, name: category.name })),
        ...ingredients.filter(isJudged).map(ingredient => ({ ingredient, name: ingredient.displayName })),
      ],
      term,
      texts => texts,
    )
    return {
      products: found.flatMap(match => ('product' in match ? match.product : [])),
      brands: found.flatMap(match => ('brand' in match ? match.brand : [])),
      categories: found.flatMap(match => ('category' in match ? match.category : [])),
      ingredients: found.flatMap(match => ('ingredient' in match ? match.ingredient : [])),
    }
  }

  api.post('/catalog/search/typeahead', async context => {
    const { term, approvalStatuses } = await readJson(context, { term: '', approvalStatuses: [''] })
    const found = findAnything(term)
    const products = found.products.filter(({ approvalStatus }) => hasOne([approvalStatus], approvalStatuses))
    const searches = products.map(({ name }) => withoutPack(name).toLowerCase())
    const makers = products.flatMap(({ brandId }) => state.records.brands.filter(({ id }) => id === brandId))
    return succeed(context, {
      popularSearches: suggest(searches, search => ({ term: search })),
      brands: suggest([...found.brands, ...makers], ({ id, name }) => ({ name, originalId: id })),
      categories: suggest(found.categories, ({ id, name }) => ({ id, name })),
      ingredients: suggest(found.ingredients, ingredient => {
        const { approvalStatus, description } = verdictOn(ingredient, null)
        return { id: ingredient.id, displayName: ingredient.displayName, description, approvalStatus }
      }),
    })
  })
}
