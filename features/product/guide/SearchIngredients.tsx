import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { SEARCH_AGGREGATION_MIN_LENGTH, WINDOW_WIDTH } from '#/app/constants'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { SearchField } from '#/ui/SearchField'
import { ingredientsRequest } from './guideIngredients'

const TYPING_PAUSE = 400

/** The search field in the header of the ingredient guide. */
export function SearchIngredients() {
  const [isActive, setIsActive] = useState(false)
  const { changeText, searchSoon, clear } = useIngredientSearch()

  return (
    <SearchField
      placeholder="Search for Ingredients..."
      placeholderTextColor={Colors.textLight}
      iconSize={11}
      isActive={isActive}
      onFocus={() => setIsActive(true)}
      onChangeText={changeText}
      onSearch={searchSoon}
      onClear={clear}
      style={styles.field}
      inputStyle={styles.input}
    />
  )
}

/** Keeps the typed text without rendering the header again at each letter. */
const useIngredientSearch = () => {
  const dispatch = useAppDispatch()
  const { term: lastSent, categoriesIds, errorCounter } = useAppSelector(rootSelectors.getIngredients)
  const typed = useRef('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const send = (term: string) =>
    dispatch(ingredientsRequest({ isInitialFetching: true, term, categoriesIds }))

  const search = () => {
    const term = typed.current
    // The same text goes out again only after a failure.
    const isNew = term !== lastSent || errorCounter > 0
    if (term === '' || (term.length >= SEARCH_AGGREGATION_MIN_LENGTH && isNew)) send(term)
  }

  const searchSoon = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(search, TYPING_PAUSE)
  }

  return {
    searchSoon,
    changeText: (text: string) => {
      typed.current = text
      searchSoon()
    },
    clear: () => {
      if (typed.current) send('')
      typed.current = ''
    },
  }
}

const styles = StyleSheet.create({
  field: { flexShrink: 1, width: WINDOW_WIDTH - 68 - 20 * Fonts.fontScale },
  input: { fontSize: Fonts.size.base, color: Colors.textLight },
})
