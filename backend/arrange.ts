import type { Store, User } from './records/types'

/** Puts the records in the order of the given ids. All others follow in the order they had. */
export const arrange = <Item extends { id: number | string }>(items: Item[], ids: string[]) => {
  const placeOf = ({ id }: Item) => {
    const place = ids.indexOf(String(id))
    return place < 0 ? ids.length : place
  }
  return items.toSorted((one, other) => placeOf(one) - placeOf(other))
}

/** Reorders the named records among their own places. All others stay where they are. */
export const exchange = <Item extends { id: number | string }>(items: Item[], ids: string[]) => {
  const isNamed = ({ id }: Item) => ids.includes(String(id))
  const named = arrange(items.filter(isNamed), ids).values()
  return items.map(item => (isNamed(item) ? (named.next().value ?? item) : item))
}

/** The stores that a shopper has named in the quiz, then all others. */
export const favoritesFirst = (stores: Store[], { answers }: User) =>
  arrange(
    stores,
    answers.flatMap(({ type, options }) => (type === 'store' ? options.map(({ id }) => id) : [])),
  )
