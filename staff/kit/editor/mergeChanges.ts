import { type Id, isSameId } from '#/app/ids'
import { isDeepEqual } from '#/app/isDeepEqual'

/** The fields that people have changed. */
export const changesOf = <Fields extends object>(loaded?: Fields, draft?: Fields) => {
  const isChanged = ([name, value]: [string, unknown]) => !isDeepEqual(value, loaded?.[name as keyof Fields])
  return Object.fromEntries(Object.entries(draft ?? {}).filter(isChanged)) as Partial<Fields>
}

/** Takes out of `items` what is gone since `before`, and adds what has come since, at the end. */
export const withChanges = <Item extends { id: Id }>(items: Item[], before: Item[], after: Item[]) => {
  const isMissingIn = (others: Item[]) => (item: Item) => !others.some(({ id }) => isSameId(id, item.id))
  const removed = before.filter(isMissingIn(after))
  const added = after.filter(isMissingIn([...before, ...items]))
  return [...items.filter(isMissingIn(removed)), ...added]
}
