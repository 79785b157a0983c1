import MiniSearch from 'minisearch'

/** What a search reads of a record. A word in its name weighs most, one in its contents least. */
export interface Texts {
  name: string
  /** Names of what it belongs to. */
  groups?: string
  contents?: string
}

const boost = { name: 20, groups: 5, contents: 1 }

/** The records that hold each word of the term or its beginning, best match first; all of them for an empty term. */
export const search = <Item>(items: Item[], term: string, textsOf: (item: Item) => Texts): Item[] => {
  if (!term.trim()) return items
  // Built for each search, since staff change the records.
  const index = new MiniSearch({ fields: Object.keys(boost) })
  index.addAll(items.map((item, id) => ({ ...textsOf(item), id })))
  const find = (fuzzy?: number) => index.search(term, { combineWith: 'AND', prefix: true, boost, fuzzy })
  const exact = find()
  // Typos are allowed only if nothing matches exactly: salt is not malt.
  return (exact.length > 0 ? exact : find(0.2)).flatMap(({ id }) => items[id] ?? [])
}
