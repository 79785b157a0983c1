import type { EventParams } from './analytics'

declare global {
  /** Every event of this page, in order. Tests read it. */
  var dudovadizivadEvents: { name: string; params?: EventParams }[]
}

globalThis.dudovadizivadEvents ??= []

export const logEvent = (name: string, params?: EventParams): void => {
  globalThis.dudovadizivadEvents.push({ name, params })
}
