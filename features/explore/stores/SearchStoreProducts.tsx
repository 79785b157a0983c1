import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchRow } from '#/ui/SearchRow'
import { ApprovedSwitch } from './ApprovedSwitch'
import type { StoreSearch } from './useStoreScreen'

const SEARCH_SIZE = 100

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
export function SearchStoreProducts({
  storeName,
  isSearchActive,
  onSearchFocus,
  executeSearch,
  isStatusShown = false,
  isApprovedOnly,
  handleApprovedStatusToggle,
  isCompact,
}: Props) {
  const [text, setText] = useState('')

  const toggle = (isNowApprovedOnly: boolean) => {
    handleApprovedStatusToggle(isNowApprovedOnly)
    executeSearch({ term: text, size: SEARCH_SIZE, isApprovedOnly: isNowApprovedOnly })
  }

  return (
    <View>
      <SearchRow
        placeholder={`Search ${storeName}`}
        text={text}
        isActive={isSearchActive}
        isCompact={isCompact}
        onChangeText={setText}
        onSearch={term => executeSearch({ term, size: SEARCH_SIZE, isApprovedOnly })}
        onFocus={() => onSearchFocus(true)}
        onCancel={() => onSearchFocus(false)}
      />
      {isStatusShown && (
        <View style={styles.status}>
          <ApprovedSwitch value={isApprovedOnly} onChange={toggle} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  status: { marginTop: 12, marginHorizontal: 20 },
})
