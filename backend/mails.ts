import { randomInt } from 'node:crypto'
import type { State } from './state'

export interface Mail {
  to: string
  subject: CodePurpose
  code: string
}

type CodePurpose = 'Reset your password' | 'Verify your email'

const codeLengths: Record<CodePurpose, number> = { 'Reset your password': 5, 'Verify your email': 6 }

const key = (purpose: CodePurpose, email: string) => `${purpose} ${email.toLowerCase()}`

/** Makes a new code, which replaces the last one, and the mail that would carry it. */
export const sendCode = (state: State, subject: CodePurpose, to: string): Mail => {
  const length = codeLengths[subject]
  const code = String(randomInt(10 ** (length - 1), 10 ** length))
  state.codes.set(key(subject, to), code)
  const mail = { to, subject, code }
  state.mails.push(mail)
  return mail
}

export const isRightCode = (state: State, purpose: CodePurpose, email = '', code = '') =>
  code !== '' && state.codes.get(key(purpose, email)) === code

export const forgetCode = (state: State, purpose: CodePurpose, email: string) =>
  state.codes.delete(key(purpose, email))
