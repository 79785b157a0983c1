/** Every answer of the API. The first message names the reason of a refusal. */
export interface ServerReply {
  status?: 'success' | 'failed'
  messages?: string[]
}

/** Shown for a failure that has no message of its own. */
export const GENERAL_FAILURE = 'Something went wrong'

export const succeeded = (reply: ServerReply | undefined) => reply?.status === 'success'

/** For staff writes, whose refusals have an `error`. An empty `error` does not count. */
export const accepted = (reply?: (ServerReply & { error?: unknown }) | null) =>
  Boolean(reply && !reply.error && reply.status !== 'failed')

export const firstMessage = (reply: ServerReply | undefined) => reply?.messages?.[0]

/** Why a report or photos were refused, if the server says so. */
export const reasonOf = (refusal?: ServerReply & { description?: string }) =>
  firstMessage(refusal) ?? refusal?.description

/** The answer of the token endpoint: tokens and account facts, or an error. */
export interface TokenResponse {
  access_token?: string
  refresh_token?: string
  token_type?: string
  expires_in?: number
  scope?: string
  authorities?: string[]
  profile_id?: number
  is_super_scanner?: boolean
  is_email_verified?: boolean
  email?: string
  error?: string
  error_description?: string
}

export const hasBothTokens = (
  answer: TokenResponse | undefined,
): answer is TokenResponse & { access_token: string; refresh_token: string } =>
  Boolean(answer?.access_token && answer.refresh_token)
