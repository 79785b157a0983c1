import type { StoreSearch } from './useStoreScreen'

interface Props {
  storeName: string
  isSearchActive: boolean
  onSearchFocus: (isFocused: boolean) => void
  executeSearch: (search: StoreSearch) => void
  /** Shows the switch for approved products only. */
  isStatusShown?: boolean
  isApprovedOnly: boolean
  handleApprovedStatusToggle: (isApprovedOnly: boolean) => void
  /** Smaller, for screens on which it stands above a list. */
  isCompact?: boolean
}

/** The search field of a store, or of a list by store. */
export function SearchStoreProducts(_props: Props) {
  return null
}
