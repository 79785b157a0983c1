import { useEffect, useRef } from 'react'
import { apiClient } from '#/app/api/apiClient'
import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { Brand } from '#/features/explore/brands/brands'
import type { Category } from '#/features/explore/categories/categories'
import type { Store } from '#/features/explore/stores/stores'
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
  const awaited = useRef<Suggestion>(undefined)
  useEffect(() => {
    if (!isOpen) awaited.current = undefined
  }, [isOpen])

  const load = async (suggestion: Suggestion, endpoint: Endpoint) => {
    awaited.current = suggestion
    const record = endpoint.withId(encodeURIComponent(suggestion.id))
    const reply = await apiClient.call<Reply>(record, await headerRestJson()).catch(() => undefined)
    if (awaited.current !== suggestion || !navigation.isFocused() || !succeeded(reply)) return {}
    awaited.current = undefined
    return reply ?? {}
  }

  return {
    openCategory: async (suggestion: Suggestion) => {
      const { category } = await load(suggestion, categories)
      if (category) navigation.navigate('CategoryDetails', { category })
    },
    openBrandOrStore: async (suggestion: Suggestion) => {
      const { brand, store } = await load(suggestion, brands)
      if (brand) navigation.navigate('BrandDetails', { ...brand, searchTerm })
      else if (store) navigation.navigate('StoreDetails', store)
    },
  }
}
