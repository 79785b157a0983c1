import { useEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import type { Id } from '#/app/ids'
import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { ListItem } from '#/ui/ListItem'
import { Loader } from '#/ui/Loader'
import { NoResults } from '#/ui/placeholders'
import { SearchField } from '#/ui/SearchField'

const TYPING_PAUSE = 300

interface NamedList {
  id: Id
  name?: string
  image?: string
}

interface Props<List> {
  lists: List[]
  isFetching: boolean
  /** Why the lists could not be loaded; null if they could. */
  error: unknown
  load: () => void
  searchPrompt: string
  onOpen: (list: List) => void
}

/** The reviewer's shopping lists of one kind, narrowed by what is typed. */
export function NamedLists<List extends NamedList>({
  lists,
  isFetching,
  error,
  load,
  searchPrompt,
  onOpen,
}: Props<List>) {
  const { found, filterSoon } = useNameFilter(lists)
  const isMissing = lists.length === 0 && !isFetching
  useKeepLoaded(isMissing, load)

  return (
    <BaseStyle style={styles.screen}>
      <SearchField placeholder={searchPrompt} onChangeText={filterSoon} style={styles.field} />
      {isFetching ? (
        <Loader />
      ) : isMissing && error !== null ? (
        <Failure retry={load} />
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

/** Newly loaded lists all show, whatever was typed. */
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
  field: { marginTop: 12, marginBottom: 4, marginHorizontal: 24 },
  rows: { paddingHorizontal: 24, paddingBottom: 24 },
  picture: { width: 72, height: 72, borderRadius: 8 },
})
