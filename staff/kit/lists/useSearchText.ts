import { useState } from 'react'
import { usePausedSearch } from '#/staff/kit/pickers/search'

/**
 * The text in the search field of a list, and a function to change it. `search` gets it when people pause typing.
 * `asked` is the text that the list was loaded with: if something else loads it without one, the field is emptied.
 */
export const useSearchText = (asked: string, search: (text: string) => void) => {
  const [text, setText] = useState(asked)
  const [lastAsked, setLastAsked] = useState(asked)
  if (asked !== lastAsked) {
    setLastAsked(asked)
    if (!asked) setText('')
  }
  usePausedSearch(text, rested => rested !== asked && search(rested))
  return [text, setText] as const
}
