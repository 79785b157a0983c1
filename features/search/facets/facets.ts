import type { Id } from '#/app/ids'
import type { Aggregation, FacetFilters, SearchedAllergen } from '#/features/search/searchAggregation'

/** The type of the one facet that excludes products. */
export const ALLERGENS = 'Allergens'

export interface MappedAggregationItem {
  /** The name as shown, by which the server knows it too. */
  key: string
  /** How many products have it. For an allergen: its place in the list. */
  value: number
  checked: boolean
  /** For an allergen: the ingredients that hold it. */
  allergensValue?: Id[]
}

/** A facet with its ticks. */
export interface MappedAggregation {
  type: string
  /** How many items are ticked. */
  count: number
  aggregation: MappedAggregationItem[]
}

/** The facets of an answer, without a tick. Allergens come last. */
export function populateMappedAggregationsData(
  aggregations: Aggregation[] | undefined,
  allergens: SearchedAllergen[],
): MappedAggregation[] {
  if (!aggregations?.length) return []

  const facets: MappedAggregation[] = aggregations
    .filter(({ aggregation }) => aggregation.length > 0)
    .map(({ type, aggregation }) => ({
      type,
      count: 0,
      aggregation: aggregation
        .filter(({ key }) => key)
        .map(({ key, value }) => ({ key, value, checked: false })),
    }))
  if (allergens.length > 0)
    facets.push({
      type: ALLERGENS,
      count: 0,
      aggregation: allergens.map(({ displayName, relatedIngredients }, position) => ({
        key: displayName || 'Unnamed Allergen',
        value: position,
        checked: false,
        allergensValue: relatedIngredients?.map(({ id }) => id),
      })),
    })
  return facets
}

const nameFilters = new Map<string, 'brandNames' | 'categoryNames' | 'ingredientNames'>([
  ['Brand', 'brandNames'],
  ['Category', 'categoryNames'],
  ['Ingredient', 'ingredientNames'],
])

/** The ticks as filters for the server, and whether there are any. */
export function getAggregationToFilter(facets: MappedAggregation[]): {
  aggregationsToFilter: FacetFilters
  withAggregations: boolean
} {
  const aggregationsToFilter: FacetFilters = {}
  for (const { type, aggregation } of facets) {
    const ticked = aggregation.filter(({ checked }) => checked)
    const nameFilter = nameFilters.get(type)
    if (nameFilter && ticked.length > 0) aggregationsToFilter[nameFilter] = ticked.map(({ key }) => key)

    const ingredients = ticked.flatMap(({ allergensValue }) => allergensValue ?? [])
    if (type === ALLERGENS && ingredients.length > 0)
      aggregationsToFilter.allergenIngredientsIds = ingredients
  }
  return { aggregationsToFilter, withAggregations: Object.keys(aggregationsToFilter).length > 0 }
}

/** The facet with the ticks that `isChecked` gives. */
export function withTicks(
  facet: MappedAggregation,
  isChecked: (item: MappedAggregationItem) => boolean,
): MappedAggregation {
  const aggregation = facet.aggregation.map(item => ({ ...item, checked: isChecked(item) }))
  return { ...facet, aggregation, count: aggregation.filter(({ checked }) => checked).length }
}

export const resetFilters = (facets: MappedAggregation[]): MappedAggregation[] =>
  facets.map(facet => withTicks(facet, () => false))
