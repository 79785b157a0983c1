/** The records whose text holds every word of the term; all of them for an empty term. */
export const search = <Item>(items: Item[], term: string, textOf: (item: Item) => string): Item[] => {
  const words = term.toLowerCase().split(/\s+/)
  return items.filter(item => words.every(word => textOf(item).toLowerCase().includes(word)))
}
