const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** The parts of a record that tell what it is. */
const identity = ['id', 'originalId', 'status', 'listType']

const withoutDetails = (value: unknown): unknown => {
  if (Array.isArray(value)) return null
  if (!isRecord(value)) return null
  return Object.fromEntries(
    Object.entries(value).map(([name, held]) => [
      name,
      identity.includes(name) ? held : withoutDetails(held),
    ]),
  )
}

/** The same answer with null for whatever a server may not know: empty lists, entries, all details of a record. */
export const makeSparse = (value: unknown): unknown => {
  if (Array.isArray(value))
    return value.length === 0 ? null : [null, withoutDetails(value[0]), ...value.slice(1)]
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([name, held]) => [name, makeSparse(held)]))
}
