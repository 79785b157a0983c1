import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchRow } from '#/ui/SearchRow'
import { ApprovedSwitch } from './ApprovedSwitch'
import type { ProductSearch } from './useStoreScreen'

const SEARCH_SIZE = 100

interface Props {
  storeName: string
  search: ProductSearch
  /** Shows the switch for approved products only. */
  isStatusShown?: boolean
  /** Smaller, for screens on which it stands above a list. */
  isCompact?: boolean
}

/** The search field of a store, or of a list by store. */
export function SearchStoreProducts({ storeName, search, isStatusShown = false, isCompact }: Props) {
  const [text, setText] = useState('')
  const find = (term: string, isApprovedOnly = search.isApproved) =>
    search.executeDebouncedSearch({ term, size: SEARCH_SIZE, isApprovedOnly })

  const toggle = (isApprovedOnly: boolean) => {
    search.handleApprovedStatusToggle(isApprovedOnly)
    find(text, isApprovedOnly)
  }

  return (
    <View>
      <SearchRow
        placeholder={`Search ${storeName}`}
        text={text}
        isActive={search.isSearchActive}
        isCompact={isCompact}
        onChangeText={setText}
        onSearch={term => find(term)}
        onFocus={() => search.onSearchFocus(true)}
        onCancel={() => search.onSearchFocus(false)}
      />
      {isStatusShown && (
        <View style={styles.status}>
          <ApprovedSwitch value={search.isApproved} onChange={toggle} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  status: { marginTop: 12, marginHorizontal: 20 },
})
