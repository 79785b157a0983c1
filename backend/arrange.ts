/** The records in the order of the given ids. Those that it does not name follow as they were. */
export const arrange = <Item extends { id: number | string }>(items: Item[], ids: string[]) => {
  const placeOf = ({ id }: Item) => {
    const place = ids.indexOf(String(id))
    return place < 0 ? ids.length : place
  }
  return items.toSorted((one, other) => placeOf(one) - placeOf(other))
}

/** The named records change places among themselves. All others stay where they are. */
export const exchange = <Item extends { id: number | string }>(items: Item[], ids: string[]) => {
  const isNamed = ({ id }: Item) => ids.includes(String(id))
  const named = arrange(items.filter(isNamed), ids).values()
  return items.map(item => (isNamed(item) ? (named.next().value ?? item) : item))
}
