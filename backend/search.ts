import MiniSearch from 'minisearch'

/** The records whose text holds every word of the term, best match first; all of them for an empty term. */
export const search = <Item>(items: Item[], term: string, textOf: (item: Item) => string): Item[] => {
  if (!term.trim()) return items
  // Made anew each time, since staff change the records.
  const index = new MiniSearch({ fields: ['text'] })
  index.addAll(items.map((item, id) => ({ id, text: textOf(item) })))
  const allowTypos = (word: string) => (word.length > 4 ? 0.2 : false)
  return index
    .search(term, { combineWith: 'AND', prefix: true, fuzzy: allowTypos })
    .flatMap(({ id }) => items[id] ?? [])
}
