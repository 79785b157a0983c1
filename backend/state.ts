import type { Settings } from '#/app/platform/settingValues'
import type { Mail } from './mails'
import { createRecords } from './records/createRecords'
import type { Fault, LoggedRequest } from './routes/testControls'
import type { Grant } from './tokens'

/** Everything that one backend remembers. A reset replaces all of it, so look each thing up when a request needs it. */
export const createState = () => ({
  records: createRecords(),
  accessTokens: new Map<string, Grant>(),
  refreshTokens: new Map<string, Grant>(),
  /** Tokens of the stand-in reCAPTCHA and the moments they end. */
  recaptchaTokens: new Map<string, number>(),
  /** Codes that went out by e-mail and still count. */
  codes: new Map<string, string>(),
  mails: [] as Mail[],
  requests: [] as LoggedRequest[],
  faults: [] as Fault[],
  /** Release the answers that a test holds back. */
  held: [] as (() => void)[],
  /** Settings that a test gives to the page. */
  pageSettings: {} as Partial<Settings>,
  /** Older apps are asked to update. */
  oldestVersion: '',
})

export type State = ReturnType<typeof createState>

export const resetState = (state: State) => {
  Object.assign(state, createState())
}
