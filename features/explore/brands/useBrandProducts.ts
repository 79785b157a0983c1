import { useState } from 'react'
import { apiClient, Methods } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import type { TovinStatusReview } from '#/app/statuses'
import type { PageRequest } from '#/app/store/pagedSteps'
import { getPage, PAGE_SIZE, type PageReply, usePages } from '#/app/store/usePages'
import type { CatalogueRoutes } from '#/features/explore/routes'
import type { ProductSummary } from '#/features/lists/records'

interface Request extends PageRequest {
  term?: string
  statuses?: TovinStatusReview[]
}

interface Reply extends PageReply<ProductSummary> {
  /** True for products from a search of the whole catalogue, not the brand's own. */
  isSearchResults?: boolean
}

/**
 * The products of a brand, and a search in them. For a brand without any, the whole catalogue is searched for
 * the term that led people to it.
 */
export function useBrandProducts({ id, searchTerm = '' }: CatalogueRoutes['BrandDetails']) {
  const [isSearchActive, setIsSearchActive] = useState(false)
  const [term, setTerm] = useState('')
  const [selectedFilters, setSelectedFilters] = useState<TovinStatusReview[]>([])

  const askBrand = ({ page, term = '', statuses = [] }: Request & { page: number }) =>
    getPage<ProductSummary>(products.withId(encodeURIComponent(id)), page, 'products', {
      term: term.toLowerCase(),
      ...(statuses.length > 0 ? { approvalStatuses: statuses.join() } : { withRefinedStatuses: true }),
    })

  const askFirst = async (request: Request): Promise<Reply> => {
    const reply = await askBrand({ ...request, page: 0 }).catch(() => undefined)
    if (reply && hasProducts(reply)) return reply
    if (reply && (request.term || request.statuses?.length)) return nothing
    if (!searchTerm) return succeeded(reply) ? nothing : noFirstPage
    const found = await searchCatalogue(searchTerm, 0).catch(() => nothing)
    return hasProducts(found) ? found : nothing
  }

  const askFurther = async (request: Request & { page: number }): Promise<Reply> => {
    if (!reply?.isSearchResults) return askBrand(request)
    await askBrand(request).catch(() => undefined)
    return searchCatalogue(searchTerm, request.page)
  }

  const { items, paging, load, reply } = usePages<ProductSummary, Request, Reply>(request =>
    request.page === 0 ? askFirst(request) : askFurther(request),
  )

  const loadAnew = (changes: Request) =>
    load({ isInitialFetching: true, term, statuses: selectedFilters, ...changes })

  return {
    products: items,
    // After a failed search or filter the old products stay, but further pages would belong to the new one.
    paging: { ...paging, isFinished: paging.isFinished || paging.error === noFirstPage },
    isSearchResults: reply?.isSearchResults === true,
    isSearchActive,
    selectedFilters,
    loadMore: (request: PageRequest) => load({ ...request, term, statuses: selectedFilters }),

    search: (text: string) => {
      if (text === term) return
      setTerm(text)
      if (text.length >= SEARCH_AGGREGATION_MIN_LENGTH) loadAnew({ term: text })
    },

    filter: (statuses: TovinStatusReview[]) => {
      setSelectedFilters(statuses)
      loadAnew({ statuses })
    },

    startSearch: () => setIsSearchActive(true),

    /** Search results stay until the brand's products are there again. */
    cancelSearch: () => {
      setIsSearchActive(false)
      setTerm('')
      loadAnew({ isInitialFetching: false, isRefreshing: true, term: '' })
    },
  }
}

const { 'navigation/products/brand': products, search } = endpointSchema.catalog

const nothing: Reply = { status: 'success', items: [], total: 0 }
const noFirstPage: Reply = { status: 'failed' }

const hasProducts = (reply: Reply) => succeeded(reply) && Boolean(reply.items?.length)

/** Searches the whole catalogue for approved products. */
const searchCatalogue = async (term: string, page: number): Promise<Reply> => {
  const body = {
    type: 'productsWithAggregations',
    term: term.toLowerCase(),
    withoutAggregations: true,
    approvedOnly: true,
    size: PAGE_SIZE,
    from: page * PAGE_SIZE,
  }
  const reply = await apiClient.call<ServerReply & { results?: ProductSummary[]; total?: number }>(search, {
    ...(await headerRestJson(Methods.POST)),
    body: JSON.stringify(body),
  })
  return { ...reply, items: reply.results, isSearchResults: true }
}
