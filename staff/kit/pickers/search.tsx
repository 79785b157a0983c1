import { useEffect, useEffectEvent, useState } from 'react'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import { HappySearchPlaceholder, NoResultsSearchPlaceholder } from '#/ui/placeholders'

const TYPING_PAUSE = 300

/** Searches for what has rested in the field for a moment. Tells whether the last such text was long enough. */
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

/** What a picker that searches says as long as it has found nothing. */
export const NothingFoundYet = ({ text, hasSearched, prompt }: Props) => {
  if (text.trim().length < SEARCH_AGGREGATION_MIN_LENGTH) return <HappySearchPlaceholder text={prompt} />
  return hasSearched ? <NoResultsSearchPlaceholder /> : null
}
