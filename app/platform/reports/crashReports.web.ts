import { toReportedError } from './reportedError'

declare global {
  /** Every error that this page reported. Tests read it. */
  var dudovadizivadErrors: Error[]
}

globalThis.dudovadizivadErrors ??= []

export const turnOnCrashReports = async (): Promise<void> => {}

export const reportError = (error: unknown): void => {
  globalThis.dudovadizivadErrors.push(toReportedError(error))
}
