import type { Action } from './buildAction'

/** One action type and the worker that serves it. */
export interface Watcher {
  type: string
  worker: (action: Action<never>) => Generator
  /** A sign-out does not cancel the worker. For signing in and refreshing, which must run to their end. */
  outlivesSignOut?: boolean
}

type Creator<Payload> = { type: string } & ((...args: never[]) => { payload: Payload })

type Options = Pick<Watcher, 'outlivesSignOut'>

/** Ties a worker to the actions of a creator, or of a plain type, that it serves. */
export function watch<Payload>(
  creator: Creator<Payload>,
  worker: (action: Action<Payload>) => Generator,
  options?: Options,
): Watcher
export function watch(type: string, worker: () => Generator, options?: Options): Watcher
export function watch(
  source: string | Creator<unknown>,
  worker: (action: Action<never>) => Generator,
  options?: Options,
): Watcher {
  return { type: typeof source === 'string' ? source : source.type, worker, ...options }
}
