import { useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import type { TovinStatusReview } from '#/app/statuses'
import type { PageRequest } from '#/app/store/pagedSteps'
import { getPage, PAGE_SIZE, type PageReply, usePages } from '#/app/store/usePages'
import type { CatalogueRoutes } from '#/features/explore/routes'
import type { ProductSummary } from '#/features/lists/records'

/** What narrows the products of a brand. */
interface Question {
  term: string
  statuses: TovinStatusReview[]
}

const everything: Question = { term: '', statuses: [] }

interface Request extends PageRequest {
  question?: Question
}

interface Reply extends PageReply<ProductSummary> {
  question?: Question
  /** True for products from a search of the whole catalogue, not the brand's own. */
  isSearchResults?: boolean
}

/**
 * The products of a brand, and a search in them. For a brand without any, the whole catalogue is searched for
 * the term that led people to it. A push message may name no brand.
 */
export function useBrandProducts({ id = '', searchTerm = '' }: CatalogueRoutes['BrandDetails']) {
  const [isSearchActive, setIsSearchActive] = useState(false)
  const [term, setTerm] = useState('')
  const [asked, setAsked] = useState(everything)

  const askBrand = async ({ term, statuses }: Question, page: number): Promise<Reply> => {
    const reply = await getPage<ProductSummary>(products.withId(encodeURIComponent(id)), page, 'products', {
      term: term.toLowerCase(),
      ...(statuses.length > 0 ? { approvalStatuses: statuses.join() } : { withRefinedStatuses: true }),
    })
    if (!succeeded(reply)) throw reply
    return reply
  }

  const askFirst = async (question: Question) => {
    const isNarrowed = question.term !== '' || question.statuses.length > 0
    if (isNarrowed || !searchTerm) return askBrand(question, 0)
    const own = await askBrand(question, 0).catch(failure => {
      // What shows stays, rather than give way to other brands.
      if (reply) throw failure
    })
    return own?.items?.length ? own : searchCatalogue(searchTerm, 0)
  }

  const askFurther = async (question: Question, page: number) => {
    if (!reply?.isSearchResults) return askBrand(question, page)
    await askBrand(question, page).catch(() => undefined)
    return searchCatalogue(searchTerm, page)
  }

  const { items, paging, load, reply } = usePages<ProductSummary, Request, Reply>(
    async ({ page, question = everything }) => {
      const answer = await (page === 0 ? askFirst(question) : askFurther(question, page))
      return { ...answer, question }
    },
    { failureText: 'Failed to fetch products' },
  )

  /** What the products on screen were asked with or, while others are on their way, what those are. */
  const isStartingOver = paging.isInitialFetching || paging.isRefreshing
  const question = (!isStartingOver && reply?.question) || asked

  const ask = (question: Question, kind: PageRequest = { isInitialFetching: true }) => {
    setAsked(question)
    load({ ...kind, question })
  }

  return {
    products: items,
    paging,
    /** False where a failure leaves earlier products, or the note that there are none. */
    hasFailed: !reply && paging.errorCounter > 0,
    isSearchResults: reply?.isSearchResults === true && items.length > 0,
    isSearchActive,
    selectedFilters: question.statuses,
    loadMore: (request: PageRequest) => load({ ...request, question }),

    search: (text: string) => {
      // A search that has failed can be sent again.
      if (text === term && text === question.term) return
      setTerm(text)
      if (text.length >= SEARCH_AGGREGATION_MIN_LENGTH) ask({ ...question, term: text })
    },

    filter: (statuses: TovinStatusReview[]) => ask({ term, statuses }),

    startSearch: () => setIsSearchActive(true),

    /** Search results stay until the brand's products are there again. */
    cancelSearch: () => {
      setIsSearchActive(false)
      setTerm('')
      ask({ ...question, term: '' }, { isInitialFetching: false, isRefreshing: true })
    },
  }
}

const { 'navigation/products/brand': products, search } = endpointSchema.catalog

/** Searches the whole catalogue for approved products. */
const searchCatalogue = async (term: string, page: number): Promise<Reply> => {
  const reply = await askServer<ServerReply & { results?: ProductSummary[]; total?: number }>(search, {
    json: {
      type: 'productsWithAggregations',
      term: term.toLowerCase(),
      withoutAggregations: true,
      approvedOnly: true,
      size: PAGE_SIZE,
      from: page * PAGE_SIZE,
    },
  })
  return { ...reply, items: reply.results, isSearchResults: true }
}
