import { useEffect, useEffectEvent, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import type { Id } from '#/app/ids'
import type { IngredientsStatus, TovinStatusReview } from '#/app/statuses'

export interface Suggestion {
  id: Id
  name: string
}

export interface SuggestedIngredient extends Suggestion {
  description?: string
  approvalStatus?: IngredientsStatus
}

export interface Suggestions {
  /** The text that they are for. */
  term: string
  popularSearches?: Suggestion[]
  /** Includes stores: one lookup knows both. */
  brands?: Suggestion[]
  categories?: Suggestion[]
  ingredients?: SuggestedIngredient[]
}

interface Reply extends ServerReply {
  popularSearches?: { term: string }[]
  brands?: { name: string; originalId: Id }[]
  categories?: Suggestion[]
  ingredients?: (Omit<SuggestedIngredient, 'name'> & { displayName: string })[]
}

const suggest = async (term: string, approvalStatuses: TovinStatusReview[]): Promise<Suggestions> => {
  const json = { term: term.toLowerCase(), approvalStatuses }
  const reply = await askServer<Reply>(endpointSchema.catalog['search/typeahead'], { json })
  return {
    term,
    popularSearches: reply.popularSearches?.map(({ term }, id) => ({ id, name: term })),
    brands: reply.brands?.map(({ name, originalId }) => ({ id: originalId, name })),
    categories: reply.categories,
    ingredients: reply.ingredients?.map(({ displayName, ...rest }) => ({ ...rest, name: displayName })),
  }
}

/** Pause in typing after which suggestions are loaded, in milliseconds. */
const PAUSE = 400

/** Suggestions for what people type. The last ones stay until there are better ones. */
export function useSuggestions(typed: string, approvalStatuses: TovinStatusReview[]) {
  const [suggestions, setSuggestions] = useState<Suggestions>({ term: '' })
  const [asked, setAsked] = useState({ term: '' })

  useEffect(() => {
    if (typed.length < SEARCH_AGGREGATION_MIN_LENGTH || !typed.trim()) return
    const pause = setTimeout(() => setAsked({ term: typed }), PAUSE)
    return () => clearTimeout(pause)
  }, [typed])

  const ask = useEffectEvent(() => suggest(asked.term, approvalStatuses))
  const statuses = approvalStatuses.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: other statuses have other suggestions
  useEffect(() => {
    if (!asked.term) return
    let isNewest = true
    ask().then(
      found => isNewest && setSuggestions(found),
      () => undefined,
    )
    return () => {
      isNewest = false
    }
  }, [asked, statuses])

  return suggestions
}
