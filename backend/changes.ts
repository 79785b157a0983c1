import type { Context } from 'hono'
import type { Records } from './records/createRecords'
import { type Api, succeed } from './replies'

/** Thrown before anything changes when a save can't be carried out. */
class RefusedChange extends Error {}

// biome-ignore lint/suspicious/noConfusingVoidType: most changes have nothing to answer
type Answer = object | void

/** Carries out a change and sends its answer, or why it was refused. The staff's editors read `error`. */
export const change =
  (apply: (context: Context<Api>) => Promise<Answer> | Answer) => async (context: Context<Api>) => {
    try {
      return succeed(context, (await apply(context)) ?? {})
    } catch (error) {
      if (!(error instanceof RefusedChange)) throw error
      return context.json({ status: 'failed', error: error.message, messages: [error.message] })
    }
  }

export const refuseIf = (isWrong: boolean, complaint: string) => {
  if (isWrong) throw new RefusedChange(complaint)
}

export const demand = <Found>(found: Found | undefined, complaint: string): Found => {
  if (found === undefined) throw new RefusedChange(complaint)
  return found
}

/** Finds a record by its id. Somebody else on the staff may have deleted it. */
export const demandById = <Item extends { id: number | string }>(
  items: Item[],
  wanted: unknown,
  complaint: string,
) =>
  demand(
    items.find(({ id }) => String(id) === String(wanted)),
    complaint,
  )

/** A form changes only the fields that it holds: each reader gives `undefined` for a missing one. */
export const readText = (form: FormData, name: string) => {
  const value = form.get(name)
  return typeof value === 'string' ? value : undefined
}

export const readFlag = (form: FormData, name: string) => {
  const text = readText(form, name)
  return text === undefined ? undefined : text === 'true'
}

/** Shoppers can follow only the address of a web page. An empty text removes the link. */
export const readLink = (form: FormData, name: string) => {
  const link = readText(form, name)?.trim()
  const isAddress = !link || (/^https?:\/\//i.test(link) && URL.canParse(link))
  refuseIf(!isAddress, 'The link is no web address')
  return link
}

/** Texts between commas, such as ids: "12, 7". */
export const readParts = (form: FormData, name: string) =>
  readText(form, name)
    ?.split(',')
    .map(part => part.trim())
    .filter(Boolean)

/** Ids of records, which all have to exist. Duplicates are dropped. */
export const readIds = (
  form: FormData,
  name: string,
  known: { id: number | string }[],
  complaint: string,
) => {
  const ids = readParts(form, name)
  const knownIds = new Set(known.map(({ id }) => String(id)))
  refuseIf(ids?.some(id => !knownIds.has(id)) ?? false, complaint)
  return ids && [...new Set(ids)]
}

/** A new record needs a name, and no name may become empty. */
export const readName = (form: FormData, isNew: boolean) => {
  const name = readText(form, 'name')?.trim()
  refuseIf(isNew ? !name : name === '', 'Please enter a name')
  return name
}

/** Stores an uploaded picture and returns its place. */
export const readPicture = ({ uploads, nextId }: Records, form: FormData, name: string) => {
  const file = form.get(name)
  if (file === null) return undefined
  const picture = demand(file instanceof Blob && file.size > 0 ? file : undefined, 'The picture is empty')
  const id = nextId()
  uploads.set(id, picture)
  return `uploads/${id}`
}

/** Changes the given fields. Those that are `undefined` stay as they are. */
export const update = <Item extends object>(
  item: Item,
  changes: { [Name in keyof Item]?: Item[Name] | undefined },
) =>
  Object.assign(item, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)))
