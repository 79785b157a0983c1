import { randomUUID } from 'node:crypto'
import type { User } from './records/types'
import type { State } from './state'

const HOUR = 60 * 60 * 1000
const ACCESS_LIFETIME = HOUR
const REFRESH_LIFETIME = 30 * 24 * HOUR

export interface Grant {
  userId: number
  endsAt: number
  /** The refresh token that was traded for this one, and stays good until this one has arrived. */
  predecessor?: string
}

/** A fresh pair of tokens, with what the app wants to know of their holder. */
export const issueTokens = (state: State, user: User, predecessor?: string) => {
  const issue = (grants: Map<string, Grant>, lifetime: number) => {
    const token = randomUUID()
    grants.set(token, { userId: user.id, endsAt: Date.now() + lifetime, predecessor })
    return token
  }
  return {
    access_token: issue(state.accessTokens, ACCESS_LIFETIME),
    token_type: 'bearer',
    refresh_token: issue(state.refreshTokens, REFRESH_LIFETIME),
    expires_in: ACCESS_LIFETIME / 1000,
    scope: 'read write',
    authorities: user.roles,
    profile_id: user.id,
    is_super_scanner: user.isSuperScanner,
    is_email_verified: user.isEmailVerified,
    email: user.email,
  }
}

/** A token that is used has arrived, so the refresh token before it is no longer needed. */
const findHolder = (state: State, grant: Grant | undefined) => {
  if (!grant || grant.endsAt <= Date.now()) return undefined
  if (grant.predecessor) state.refreshTokens.delete(grant.predecessor)
  return state.records.users.find(user => user.id === grant.userId)
}

export const findAccessHolder = (state: State, token: string) =>
  findHolder(state, state.accessTokens.get(token))

export const findRefreshHolder = (state: State, token: string) =>
  findHolder(state, state.refreshTokens.get(token))
