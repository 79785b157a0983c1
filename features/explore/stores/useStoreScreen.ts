import type { Id, ProductSummary } from '#/features/lists/records'

interface Place {
  name: string
  id?: Id
  /** Searches a list by store in place of a store. */
  categorizedTaListId?: string
}

export interface StoreSearch {
  term?: string
  size?: number
  isApprovedOnly?: boolean
  categoryNames?: string[]
  isAggregatedResults?: boolean
}

/** Searches for products within one store, or one list by store. */
export function useStoreScreen(_place: Place) {
  return {
    searchItems: [] as ProductSummary[],
    /** Products by the name of their category. */
    searchedAggregatedItems: undefined as Record<string, ProductSummary[]> | undefined,
    /** How many products each category has. */
    aggregations: {} as Record<string, { key: string; value: number }[]>,
    isSearchFetching: false,
    isSearchActive: false,
    isApproved: false,
    /** The term of the results that show. */
    latestSearchValue: '',
    onSearchFocus: (_isFocused: boolean) => {},
    executeSearch: async (_search: StoreSearch) => {},
    executeDebouncedSearch: (_search: StoreSearch) => {},
    handleApprovedStatusToggle: (_isApprovedOnly: boolean) => {},
  }
}
