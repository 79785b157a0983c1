import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet, TextInput, View } from 'react-native'
import { scaleText } from '#/app/platform/fontScale'
import { Colors, Fonts } from '#/app/theme'
import type { Id } from '#/features/lists/records'
import { BaseStyle } from '#/ui/BaseStyle'
import { SearchIcon } from '#/ui/icons'
import { ListItem } from '#/ui/ListItem'
import { Loader } from '#/ui/Loader'
import { NoResults } from '#/ui/placeholders'

const TYPING_PAUSE = 300

interface NamedList {
  id: Id
  name?: string
  image?: string
}

interface Props<List> {
  lists: List[]
  isFetching: boolean
  /** Asks for the lists anew, whenever the screen opens. */
  load: () => void
  searchPrompt: string
  onOpen: (list: List) => void
}

/** The reviewer's shopping lists of one kind, narrowed by what is typed. */
export function NamedLists<List extends NamedList>({
  lists,
  isFetching,
  load,
  searchPrompt,
  onOpen,
}: Props<List>) {
  const { found, filterSoon } = useNameFilter(lists)
  const start = useEffectEvent(load)
  // Before anything is drawn, or a first visit would say for a moment that there are no lists.
  useLayoutEffect(() => {
    start()
  }, [])

  return (
    <BaseStyle style={styles.screen}>
      <View style={styles.field}>
        <SearchIcon size={12 * Fonts.fontScale} color={Colors.textTertiary} />
        <TextInput
          aria-label={searchPrompt}
          placeholder={searchPrompt}
          placeholderTextColor={Colors.textTertiary}
          maxFontSizeMultiplier={2}
          returnKeyType="search"
          autoCorrect={false}
          onChangeText={filterSoon}
          style={scaleText(styles.input, 2)}
        />
      </View>
      {isFetching ? (
        <Loader />
      ) : (
        <FlatList
          data={found}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <ListItem
              data={{ name: item.name ?? '', image: item.image }}
              onPress={() => onOpen(item)}
              imageStyle={styles.picture}
            />
          )}
          ListEmptyComponent={NoResults}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
        />
      )}
    </BaseStyle>
  )
}

/** All lists show again when they come anew, whatever stands in the field. */
const useNameFilter = <List extends NamedList>(lists: List[]) => {
  const [term, setTerm] = useState('')
  const [filteredLists, setFilteredLists] = useState(lists)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  if (lists !== filteredLists) {
    setFilteredLists(lists)
    setTerm('')
  }

  return {
    found: lists.filter(({ name = '' }) => name.toLowerCase().includes(term)),
    filterSoon: (text: string) => {
      clearTimeout(timer.current)
      timer.current = setTimeout(() => setTerm(text.toLowerCase()), TYPING_PAUSE)
    },
  }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  field: {
    height: 30 + 10 * Fonts.fontScale,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginBottom: 4,
    marginHorizontal: 24,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.primaryBorder,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: Fonts.size.medium,
    color: Colors.textPrimary,
  },
  rows: { paddingHorizontal: 24, paddingBottom: 24 },
  picture: { width: 72, height: 72, borderRadius: 8 },
})
