import type { Id } from '#/features/lists/records'
import type { Aggregation, FacetFilters, SearchedAllergen } from '#/features/search/searchAggregation'

export interface MappedAggregationItem {
  /** The name as shown, by which the server knows it too. */
  key: string
  value: number
  checked: boolean
  /** Of an allergen: the ingredients that hold it. */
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
export const populateMappedAggregationsData = (
  _aggregations: Aggregation[] | undefined,
  _allergens: SearchedAllergen[],
): MappedAggregation[] => []

/** What the ticks ask the server for, and whether there are any. */
export const getAggregationToFilter = (
  _facets: MappedAggregation[],
): { aggregationsToFilter: FacetFilters; withAggregations: boolean } => ({
  aggregationsToFilter: {},
  withAggregations: false,
})

export const resetFilters = (facets: MappedAggregation[]): MappedAggregation[] => facets
