import type { Context } from 'hono'

/** The server refuses a request that says something else than the app ever would. */
export class UnreadableRequest extends Error {}

function refuseUnless(isReadable: boolean): asserts isReadable {
  if (!isReadable) throw new UnreadableRequest()
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const readAs = (sample: unknown, value: unknown): unknown => {
  if (Array.isArray(sample)) {
    refuseUnless(Array.isArray(value))
    return value.map(item => readAs(sample[0], item))
  }
  if (isRecord(sample)) {
    refuseUnless(isRecord(value))
    const fields = Object.entries(sample).map(([name, field]) => [name, readField(field, value[name])])
    return Object.fromEntries(fields)
  }
  const kind = sample === null ? 'string' : typeof sample
  // The app sends some ids as numbers and some as text.
  if (kind === 'string' && typeof value === 'number') return String(value)
  refuseUnless(typeof value === kind)
  return value
}

const readField = (sample: unknown, value: unknown) => {
  if (value !== undefined && value !== null) return readAs(sample, value)
  return Array.isArray(sample) ? [] : sample
}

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
  readAs(sample, await readRecord(context)) as Sample

export const readForm = (context: Context) =>
  context.req.formData().catch(() => {
    throw new UnreadableRequest()
  })
