import { useEffect, useEffectEvent, useState } from 'react'
import { SEARCH_AGGREGATION_MIN_LENGTH } from '#/app/constants'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { clearBrandSearch, searchForBrandsActions } from './brandSearch'
import { NothingFoundYet, usePausedSearch } from './search'

/**
 * Searches the catalogue for brands while people type. All brand searches share one result, and editors may change
 * the brands in it: so the text is searched again when `isShown` turns on again.
 */
export const useBrandSearch = (isShown: boolean) => {
  const { brands, isFetching } = useAppSelector(state => state.brandSearch)
  const request = useAction(searchForBrandsActions.request)
  const clear = useAction(clearBrandSearch)
  const [text, setText] = useState('')
  const hasSearched = usePausedSearch(text, searchedValue => request({ searchedValue }))
  const searchAgain = () => {
    if (text.length >= SEARCH_AGGREGATION_MIN_LENGTH) request({ searchedValue: text })
  }
  const comeBack = useEffectEvent(searchAgain)
  useEffect(() => {
    if (isShown) comeBack()
  }, [isShown])

  return {
    text,
    setText,
    brands,
    isFetching,
    /** Stands in place of an empty list. */
    empty: <NothingFoundYet text={text} hasSearched={hasSearched} prompt="Search for brands." />,
    searchAgain,
    /** Forgets the text and what was found. */
    end: () => {
      clear()
      setText('')
    },
  }
}
