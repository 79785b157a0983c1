import { useEffect, useRef, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { SEARCH_AGGREGATION_MIN_LENGTH, WINDOW_WIDTH } from '#/app/constants'
import { scaleText } from '#/app/platform/fontScale'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Close, SearchIcon } from '#/ui/icons'
import { Touchable } from '#/ui/Touchable'
import { ingredientsRequest } from './guideIngredients'

const TYPING_PAUSE = 400
const PROMPT = 'Search for Ingredients...'

/** Narrows the ingredient guide, below whose header it stands. */
export function SearchIngredients() {
  const field = useRef<TextInput>(null)
  const [isActive, setIsActive] = useState(false)
  const { changeText, searchSoon, clear } = useIngredientSearch()

  return (
    <View style={[styles.field, isActive && styles.active]}>
      <Touchable aria-label="Search" disabled={!isActive} onPress={searchSoon} style={styles.icon}>
        <SearchIcon size={11 * Fonts.fontScale} color={Colors.textTertiary} />
      </Touchable>
      <TextInput
        ref={field}
        aria-label={PROMPT}
        placeholder={PROMPT}
        placeholderTextColor={Colors.textLight}
        maxFontSizeMultiplier={2}
        returnKeyType="search"
        autoCorrect={false}
        onFocus={() => setIsActive(true)}
        onChangeText={changeText}
        style={scaleText(styles.input, 2)}
      />
      {isActive && (
        <Touchable
          aria-label="Clear"
          hitSlop={HIT_SLOP_ALL_DIRECTIONS}
          onPress={() => {
            field.current?.clear()
            clear()
          }}
          style={styles.icon}
        >
          <Close width={1.5} color={Colors.textTertiary} />
        </Touchable>
      )}
    </View>
  )
}

/** The typed text is kept without drawing the header anew at each letter. */
const useIngredientSearch = () => {
  const dispatch = useAppDispatch()
  const { categoriesIds } = useAppSelector(rootSelectors.getIngredients)
  const typed = useRef('')
  const lastSent = useRef('')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const send = (term: string) => {
    lastSent.current = term
    dispatch(ingredientsRequest({ isInitialFetching: true, term, categoriesIds }))
  }

  const search = () => {
    const term = typed.current
    const isNew = term.length >= SEARCH_AGGREGATION_MIN_LENGTH && term !== lastSent.current
    if (term === '' || isNew) send(term)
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
  field: {
    flexShrink: 1,
    width: WINDOW_WIDTH - 68 - 20 * Fonts.fontScale,
    height: 30 + 10 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.primaryBorder,
    backgroundColor: Colors.white,
  },
  active: { backgroundColor: Colors.lightDarkBgColor },
  icon: { height: '100%', justifyContent: 'center', paddingHorizontal: 12 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: Fonts.size.base,
    color: Colors.textLight,
  },
})
