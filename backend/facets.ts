import { contentsOf } from './products'
import { createRecognizer } from './recognition'
import type { Records } from './records/createRecords'
import type { Ingredient, Product } from './records/types'

/** A product with the names by which a search can be narrowed. */
export interface Faceted {
  product: Product
  ingredients: Ingredient[]
  facets: Record<'Brand' | 'Category' | 'Ingredient', string[]>
}

const namesOf = (records: { id: string; name: string }[], wanted: string) =>
  records.filter(({ id }) => id === wanted).map(({ name }) => name)

export const findFacets = (records: Records, products: Product[]): Faceted[] => {
  const recognize = createRecognizer(records.ingredients)
  return products.map(product => {
    const { found: ingredients } = recognize(contentsOf(product))
    const facets = {
      Brand: namesOf(records.brands, product.brandId),
      Category: namesOf(records.categories, product.categoryId),
      Ingredient: ingredients.map(({ displayName }) => displayName),
    }
    return { product, ingredients, facets }
  })
}

/** The names of one facet, each with the number of products that have it, the most frequent first. */
const count = (products: Faceted[], type: keyof Faceted['facets']) => {
  const counts = new Map<string, number>()
  for (const { facets } of products)
    for (const name of new Set(facets[type])) counts.set(name, (counts.get(name) ?? 0) + 1)
  return [...counts]
    .map(([key, value]) => ({ key, value }))
    .sort((one, other) => other.value - one.value || one.key.localeCompare(other.key))
}

/** Counts the facets, in the order in which the app shows them. */
export const countFacets = (products: Faceted[]) => ({
  Brand: count(products, 'Brand'),
  Category: count(products, 'Category'),
  Ingredient: count(products, 'Ingredient'),
})
