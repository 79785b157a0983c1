import type { Context } from 'hono'

/** Thrown for a request that the app would never send. */
export class UnreadableRequest extends Error {}

export function refuseUnless(isReadable: boolean): asserts isReadable {
  if (!isReadable) throw new UnreadableRequest()
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

type ReadMissing = (sample: unknown) => unknown

const readAs = (sample: unknown, value: unknown, readMissing: ReadMissing): unknown => {
  if (Array.isArray(sample)) {
    refuseUnless(Array.isArray(value))
    return value.map(item => readAs(sample[0], item, readMissing))
  }
  if (isRecord(sample)) {
    refuseUnless(isRecord(value))
    const fields = Object.entries(sample).map(([name, field]) => [
      name,
      value[name] == null ? readMissing(field) : readAs(field, value[name], readMissing),
    ])
    return Object.fromEntries(fields)
  }
  const kind = sample === null ? 'string' : typeof sample
  // The app sends some ids as numbers and some as text.
  if (kind === 'string' && typeof value === 'number') return String(value)
  refuseUnless(typeof value === kind)
  return value
}

const fillIn: ReadMissing = sample => (Array.isArray(sample) ? [] : sample)
const leaveOut: ReadMissing = () => undefined

/** In a sample: a text that stays `null` when it is missing. */
export const optionalText = null as string | null

export const readRecord = async <Body extends object>(context: Context) => {
  const body: unknown = await context.req.json().catch(() => undefined)
  refuseUnless(isRecord(body))
  return body as Body
}

/**
 * The fields of a JSON body that the sample names, each of the sample's kind. A missing field counts as the
 * sample's own value, a missing list as an empty one: `{ name: '', productIds: [''], size: 10 }`.
 */
export const readJson = async <Sample extends object>(context: Context, sample: Sample) =>
  readAs(sample, await readRecord(context), fillIn) as Sample

type WithGaps<Sample> = Sample extends (infer Item)[]
  ? WithGaps<Item>[]
  : Sample extends object
    ? { [Name in keyof Sample]: WithGaps<Sample[Name]> | undefined }
    : Sample

/** Like `readJson`, for a body that changes only the fields that it holds: a missing one is `undefined`. */
export const readChanges = async <Sample extends object>(context: Context, sample: Sample) =>
  readAs(sample, await readRecord(context), leaveOut) as WithGaps<Sample>

export const readForm = (context: Context) =>
  context.req.formData().catch(() => {
    throw new UnreadableRequest()
  })
