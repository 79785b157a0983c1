import type { ProductSummary } from '#/features/lists/records'

interface Props {
  storeName: string
  items?: ProductSummary[]
  isSearchFetching: boolean
  /** The term that the items were found with. */
  latestSearchValue: string
}

/** What a search within a store has found. */
export function SearchResults(_props: Props) {
  return null
}
