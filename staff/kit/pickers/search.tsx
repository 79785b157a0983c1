import { useEffect, useEffectEvent, useState } from 'react'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import { HappySearchPlaceholder, NoResultsSearchPlaceholder } from '#/ui/placeholders'

const TYPING_PAUSE = 300

/** Searches when people pause typing. Returns whether the last text was long enough for that. */
export const usePausedSearch = (text: string, search: (text: string) => void) => {
  const [hasSearched, setHasSearched] = useState(false)

  const start = useEffectEvent((rested: string) => {
    const isLongEnough = rested.length >= SEARCH_AGGREGATION_MIN_LENGTH
    setHasSearched(isLongEnough)
    if (isLongEnough) search(rested)
  })
  useEffect(() => {
    const pause = setTimeout(() => start(text), TYPING_PAUSE)
    return () => clearTimeout(pause)
  }, [text])

  return hasSearched
}

interface Props {
  text: string
  hasSearched: boolean
  prompt: string
}

/** What a search shows in a picker until it has found something. */
export const NothingFoundYet = ({ text, hasSearched, prompt }: Props) => {
  if (text.trim().length < SEARCH_AGGREGATION_MIN_LENGTH) return <HappySearchPlaceholder text={prompt} />
  return hasSearched ? <NoResultsSearchPlaceholder /> : null
}
