import { useState } from 'react'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { clearBrandSearch, searchForBrandsActions } from '../brandSearch'
import { NothingFoundYet, usePausedSearch } from './search'

/** Searches the brands of the catalogue while people type. All who search share what was found last. */
export const useBrandSearch = () => {
  const { brands, isFetching } = useAppSelector(state => state.brandSearch)
  const request = useAction(searchForBrandsActions.request)
  const clear = useAction(clearBrandSearch)
  const [text, setText] = useState('')
  const search = (searchedValue: string) => request({ searchedValue })
  const hasSearched = usePausedSearch(text, search)

  return {
    text,
    setText,
    brands,
    isFetching,
    /** Stands in place of an empty list. */
    empty: <NothingFoundYet text={text} hasSearched={hasSearched} prompt="Search for brands." />,
    /** Searches without waiting for a pause. */
    search,
    /** Forgets the text and what was found. */
    end: () => {
      clear()
      setText('')
    },
  }
}
