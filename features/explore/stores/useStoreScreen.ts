import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import { type Id, isSameId } from '#/app/ids'
import type { ProductSummary } from '#/features/lists/records'
import { toastForThisUser } from '#/ui/toastConfig'
import { IGNORED_STORED_ID, type StoreProduct } from './stores'

const TYPING_PAUSE = 400

interface Place {
  name: string
  id?: Id
  /** Set to search a list by store instead of a store. */
  categorizedTaListId?: string
}

interface StoreSearch {
  term?: string
  size?: number
  isApprovedOnly?: boolean
  categoryNames?: string[]
  isAggregatedResults?: boolean
}

interface SearchReply extends ServerReply {
  results?: ProductSummary[]
  sortedResults?: Record<string, StoreProduct[]>
  aggregations?: Record<string, { key: string; value: number }[]>
}

const search = async ({ name, id, categorizedTaListId }: Place, wanted: StoreSearch) => {
  const json = {
    from: 0,
    size: 10,
    ...(categorizedTaListId
      ? { categorizedTaListIds: [categorizedTaListId] }
      : { storeNames: [name.toLowerCase()] }),
    approvedOnly: Boolean(wanted.isApprovedOnly),
    withRefinedStatuses: true,
    ...(isSameId(id, IGNORED_STORED_ID) && { sortType: 'scanCounter', approvedOnly: true }),
    ...wanted,
  }
  return askServer<SearchReply>(endpointSchema.catalog['navigation/store/product/search'], { json })
}

/** What tells one search from the next. */
interface Sent {
  term: string
  isApprovedOnly: boolean
}

const nothingSent: Sent = { term: '', isApprovedOnly: false }

/**
 * Searches for products within one store, or one list by store. Only the newest search counts. One that fails
 * says so, leaves the results before it, and may be sent again.
 */
export function useStoreScreen(place: Place) {
  const navigation = useNavigation()
  const [searchItems, setSearchItems] = useState<ProductSummary[]>([])
  const [searchedAggregatedItems, setSearchedAggregatedItems] = useState<Record<string, StoreProduct[]>>({})
  const [aggregations, setAggregations] = useState<NonNullable<SearchReply['aggregations']>>({})
  const [latestSearchValue, setLatestSearchValue] = useState('')
  const [isSearchFetching, setIsSearchFetching] = useState(false)
  const [isSearchActive, setIsSearchActive] = useState(false)
  const [isApproved, setIsApproved] = useState(false)
  const newest = useRef(nothingSent)
  const shown = useRef(nothingSent)
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(pause.current), [])

  /** True if the results show now. */
  const executeSearch = async (wanted: StoreSearch) => {
    const { term, isApprovedOnly } = wanted
    if (term === newest.current.term && isApprovedOnly === newest.current.isApprovedOnly) return false
    const sent = { term: term ?? '', isApprovedOnly: Boolean(isApprovedOnly) }
    newest.current = sent
    setIsApproved(sent.isApprovedOnly)
    setIsSearchFetching(true)

    const tell = toastForThisUser()
    const reply = await search(place, wanted).catch(() => undefined)
    if (newest.current !== sent) return false
    setIsSearchFetching(false)
    if (!reply) {
      if (navigation.isFocused()) tell(GENERAL_FAILURE)
      newest.current = shown.current
      if (shown.current !== nothingSent) setIsApproved(shown.current.isApprovedOnly)
      return false
    }
    shown.current = sent
    setLatestSearchValue(sent.term)
    setAggregations(reply.aggregations ?? {})
    if (wanted.isAggregatedResults) setSearchedAggregatedItems(reply.sortedResults ?? {})
    else setSearchItems(reply.results ?? [])
    return true
  }

  const executeDebouncedSearch = (wanted: StoreSearch) => {
    clearTimeout(pause.current)
    pause.current = setTimeout(() => {
      if ((wanted.term ?? '').length >= SEARCH_AGGREGATION_MIN_LENGTH) executeSearch(wanted)
    }, TYPING_PAUSE)
  }

  /** The end of a search drops its results, and those still on their way. */
  const onSearchFocus = (isFocused: boolean) => {
    setIsSearchActive(isFocused)
    if (isFocused) return
    clearTimeout(pause.current)
    newest.current = nothingSent
    shown.current = nothingSent
    setIsSearchFetching(false)
    setSearchItems([])
    setLatestSearchValue('')
  }

  return {
    searchItems,
    /** Products by the name of their category. */
    searchedAggregatedItems,
    /** How many products each category has. */
    aggregations,
    isSearchFetching,
    isSearchActive,
    isApproved,
    /** The term of the results that show. */
    latestSearchValue,
    onSearchFocus,
    executeSearch,
    executeDebouncedSearch,
    handleApprovedStatusToggle: setIsApproved,
  }
}

export type ProductSearch = ReturnType<typeof useStoreScreen>
