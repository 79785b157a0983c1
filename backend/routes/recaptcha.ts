import { randomUUID } from 'node:crypto'
import { type ApiRoutes, succeed } from '#/backend/replies'
import type { State } from '#/backend/state'

const TOKEN_LIFETIME = 2 * 60 * 1000

/** Stands in for the service that tells people from machines: everybody gets a token. */
export const recaptchaRoutes = (api: ApiRoutes, state: State) => {
  api.get('/recaptcha/token', context => {
    const token = randomUUID()
    state.recaptchaTokens.set(token, Date.now() + TOKEN_LIFETIME)
    return succeed(context, { token })
  })
}

/** A token is good for one check. */
export const isHuman = ({ recaptchaTokens }: State, token = '') => {
  const endsAt = recaptchaTokens.get(token) ?? 0
  recaptchaTokens.delete(token)
  return endsAt > Date.now()
}
