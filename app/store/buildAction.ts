import type { NetworkActionSet } from './actionTypes'

export type Action<Payload = unknown, Type extends string = string> = {
  type: Type
  payload: Payload
}

/** Every hand-written action is built here. A payload that is not given becomes an empty record. */
export function buildAction<Type extends string>(type: Type): Action<Record<string, never>, Type>
export function buildAction<Type extends string, Payload>(type: Type, payload: Payload): Action<Payload, Type>
export function buildAction(type: string, payload: unknown = {}) {
  return { type, payload }
}

/** A creator that knows its type, so that a watcher can wait for it with the right payload. */
export const actionCreator = <Type extends string, Arguments extends unknown[], Payload>(
  type: Type,
  payloadOf: (...args: Arguments) => Payload,
) => Object.assign((...args: Arguments) => buildAction(type, payloadOf(...args)), { type })

type Given<Request> = undefined extends Request ? [payload?: Request] : [payload: Request]

/** The three creators of a request family. */
export const familyActions = <Request = void, Success = unknown>(
  family: Record<keyof NetworkActionSet, string>,
) => ({
  request: actionCreator(
    family.REQUEST,
    (...[payload]: Given<Request>) => payload as Exclude<Request, undefined>,
  ),
  success: actionCreator(family.SUCCESS, (payload: Success) => payload),
  failure: actionCreator(family.FAILURE, (payload: unknown) => payload),
})
