import type { TovinStatusReview } from '#/app/statuses'
import type { MappedAggregation } from '#/features/search/facets/facets'

interface Props {
  /** Before the first search there is nothing to narrow. */
  isEmptyInput: boolean
  /** Position of the facet whose sheet is open. */
  filterIndex: number | null
  setFilterIndex: (index: number) => void
  /** Closes the facet's sheet, and the keyboard. */
  handleHideFacets: () => void
  handleSearchAggregation: (facets: MappedAggregation[]) => void
  handleSearchStatuses: (statuses: TovinStatusReview[]) => void
}

/** What was found, with the filters that narrow it. */
export function SearchView(_props: Props) {
  return null
}
