import type { Context } from 'hono'
import { createMiddleware } from 'hono/factory'
import type { ContentfulStatusCode } from 'hono/utils/http-status'
import type { ApiRoutes } from '#/backend/replies'
import { readForm, readJson, readRecord } from '#/backend/requests'
import { resetState, type State } from '#/backend/state'

/** What happens to the next requests of a path. Everything but a mere delay takes the place of the real answer. */
export interface Fault {
  /** "*" stands for any method, and within a path for any run of characters. */
  method: string
  /** Compared without the query unless it holds a "?". */
  path: string
  /** How many requests are affected: one, unless given. */
  times?: number
  delayMs?: number
  /** The answer waits until the test releases it. */
  held?: boolean
  status?: ContentfulStatusCode
  json?: unknown
  text?: string
  /** Breaks the connection. */
  drop?: boolean
}

export interface LoggedRequest {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  json?: unknown
  form?: [string, unknown][]
}

/** The request fails as if the network had. */
export class ConnectionDropped extends TypeError {}

const describeForm = async (context: Context) => {
  const form = await readForm(context)
  return [...form].map(([name, value]): [string, unknown] => [
    name,
    typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size },
  ])
}

const describeRequest = async (context: Context): Promise<LoggedRequest> => {
  const { req } = context
  const type = req.header('content-type') ?? ''
  return {
    method: req.method,
    path: req.path,
    query: req.query(),
    headers: req.header(),
    json: type.includes('json') ? await req.json().catch(() => undefined) : undefined,
    form: type.includes('form-data') ? await describeForm(context).catch(() => undefined) : undefined,
  }
}

const matches = (pattern: string, text: string) => {
  const parts = pattern.split('*').map(part => part.replace(/[^\w/]/g, '\\$&'))
  return new RegExp(`^/?${parts.join('.*')}$`).test(text)
}

const takeFault = ({ faults }: State, { method, path, url }: Context['req']) => {
  const target = path + new URL(url).search
  const fault = faults.find(
    candidate =>
      matches(candidate.method, method) &&
      matches(candidate.path, candidate.path.includes('?') ? target : path),
  )
  if (!fault) return undefined
  fault.times = (fault.times ?? 1) - 1
  if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1)
  return fault
}

/** Notes every request for the tests and lets it fail where they asked for it. */
export const watchRequests = (state: State) =>
  createMiddleware(async (context, next) => {
    state.requests.push(await describeRequest(context))
    const fault = takeFault(state, context.req)
    if (fault?.held) await new Promise<void>(resolve => state.held.push(resolve))
    if (fault?.delayMs) await new Promise(resolve => setTimeout(resolve, fault.delayMs))
    if (fault?.drop) throw new ConnectionDropped('Failed to fetch')
    if (fault?.json !== undefined) return context.json(fault.json, fault.status)
    if (fault?.text !== undefined || fault?.status) return context.text(fault.text ?? '', fault.status)
    return next()
  })

/** Requests made within this process have no socket. */
const isLocal = (context: Context) => {
  const address: string | undefined = context.env?.incoming?.socket.remoteAddress
  return !address || address === '::1' || address.endsWith('127.0.0.1')
}

export const testControls = (api: ApiRoutes, state: State) => {
  api.use('/__test/*', (context, next) => (isLocal(context) ? next() : Promise.resolve(context.notFound())))

  api.post('/__test/reset', context => {
    resetState(state)
    return context.json({})
  })

  api.get('/__test/requests', context => context.json(state.requests))

  api.get('/__test/mails', context => context.json(state.mails))

  api.post('/__test/faults', async context => {
    const target = await readJson(context, { method: '*', path: '*' })
    state.faults.push({ ...(await readRecord<Fault>(context)), ...target })
    return context.json({})
  })

  /** Also frees requests that were to be held and have not come yet. */
  api.post('/__test/release', context => {
    for (const fault of state.faults) fault.held = false
    for (const release of state.held.splice(0)) release()
    return context.json({})
  })

  api.post('/__test/expire', async context => {
    const { access, refresh } = await readJson(context, { access: false, refresh: false })
    if (access) state.accessTokens.clear()
    if (refresh) state.refreshTokens.clear()
    return context.json({})
  })

  /** Settings for the pages opened from now on. */
  api.post('/__test/settings', async context => {
    Object.assign(state.pageSettings, await readRecord(context))
    return context.json({})
  })

  /** Apps older than `version` are told to update when they ask for a token. */
  api.post('/__test/update', async context => {
    state.oldestVersion = (await readJson(context, { version: '' })).version
    return context.json({})
  })
}
