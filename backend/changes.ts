import type { Context } from 'hono'
import type { Records } from './records/createRecords'
import { type Api, succeed } from './replies'

/** Why a save cannot be carried out. Nothing has changed then. */
class RefusedChange extends Error {}

// biome-ignore lint/suspicious/noConfusingVoidType: most changes have nothing to answer
type Answer = object | void

/** Carries a change out and sends its answer, or the reason why not. The editors of staff look for `error`. */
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

/** The record of that id, which another of the staff may have deleted meanwhile. */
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

/** Texts between commas, such as ids: "12, 7". */
export const readParts = (form: FormData, name: string) =>
  readText(form, name)
    ?.split(',')
    .map(part => part.trim())
    .filter(Boolean)

/** Ids of records, which all have to exist. Each counts once. */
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

/** A name is needed for what is new, and never becomes empty. */
export const readName = (form: FormData, isNew: boolean) => {
  const name = readText(form, 'name')?.trim()
  refuseIf(isNew ? !name : name === '', 'Please enter a name')
  return name
}

/** Keeps an uploaded picture and gives its place. */
export const readPicture = ({ uploads, nextId }: Records, form: FormData, name: string) => {
  const file = form.get(name)
  if (file === null) return undefined
  const picture = demand(file instanceof Blob && file.size > 0 ? file : undefined, 'The picture is empty')
  const id = nextId()
  uploads.set(id, picture)
  return `uploads/${id}`
}

/** Takes over the fields that are given. */
export const update = <Item extends object>(
  item: Item,
  changes: { [Name in keyof Item]?: Item[Name] | undefined },
) =>
  Object.assign(item, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)))
