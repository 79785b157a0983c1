import { useCallback, useEffect, useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import { GENERAL_FAILURE, type ServerReply } from '#/app/api/replies'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { Brand } from '#/features/explore/brands/brands'
import type { Category } from '#/features/explore/categories/categories'
import type { Store } from '#/features/explore/stores/stores'
import { toastForThisUser } from '#/ui/toastConfig'
import type { Suggestion } from './suggestions'

interface Reply extends ServerReply {
  category?: Category
  brand?: Brand
  store?: Store
}

const { 'navigation/categories': categories, 'navigation/brands': brands } = endpointSchema.catalog

/**
 * Opens the page of a suggested brand, store or category once its record has loaded, unless people have gone
 * on to something else.
 */
export function useOpenSuggestion(isOpen: boolean, searchTerm: string) {
  const navigation = useAppNavigation<'SearchScreen'>()
  const newest = useRef<Suggestion>(undefined)
  const [awaited, setAwaited] = useState<Suggestion>()
  const wait = useCallback((suggestion?: Suggestion) => {
    newest.current = suggestion
    setAwaited(suggestion)
  }, [])
  useEffect(() => {
    if (!isOpen) wait(undefined)
  }, [isOpen, wait])

  const open = async (suggestion: Suggestion, endpoint: Endpoint) => {
    wait(suggestion)
    const tell = toastForThisUser()
    const record = endpoint.withId(encodeURIComponent(suggestion.id))
    const { category, brand, store } = await askServer<Reply>(record).catch((): Reply => ({}))
    if (newest.current !== suggestion) return
    wait(undefined)
    if (!navigation.isFocused()) return
    if (category) navigation.navigate('CategoryDetails', { category })
    else if (brand) navigation.navigate('BrandDetails', { ...brand, searchTerm })
    else if (store) navigation.navigate('StoreDetails', store)
    else tell(GENERAL_FAILURE)
  }

  return {
    /** The suggestion whose record is on its way. */
    awaited,
    openCategory: (suggestion: Suggestion) => open(suggestion, categories),
    openBrandOrStore: (suggestion: Suggestion) => open(suggestion, brands),
  }
}
