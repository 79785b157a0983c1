/*
 * Signs people in and renews their tokens through one OAuth endpoint. The version of the app is
 * checked before anything else, so an outdated app can neither sign in nor refresh. After that the
 * grant type decides: a refresh token leads to its holder, and a sign-in goes by email and
 * password or by an outside id, which may create the account. Both ways end in issueTokens.
 */
import type { Context } from 'hono'
import { UserRoles } from '#/app/statuses'
import { addUser, findByEmail } from '#/backend/records/users'
import type { ApiRoutes } from '#/backend/replies'
import { readForm } from '#/backend/requests'
import type { State } from '#/backend/state'
import { findRefreshHolder, issueTokens } from '#/backend/tokens'

const fail = (context: Context, error: string, error_description: string, status: 200 | 400 | 401 = 400) =>
  context.json({ error, error_description }, status)

/**
 * Compares runs of digits as numbers, so 1.9.0 is older than 1.10.0. A plain comparison of text
 * would say the opposite.
 */
const isOlder = (version: string, oldest: string) =>
  version.localeCompare(oldest, undefined, { numeric: true }) < 0

/** The answer to an app that is too old. The description is JSON, escaped for a page of HTML. */
const updateDemand = (version: string) =>
  JSON.stringify({ message: 'Please update app', version }).replaceAll('"', '&quot;')

const findByPassword = ({ records }: State, email: string, password: string) => {
  const user = findByEmail(records, email)
  // An empty password never matches, not even an account whose stored password is empty.
  return password && user?.password === password ? user : undefined
}

/** Guests come with the id of their device. The stand-ins of Google and Apple send "google:NAME" and "apple:NAME". */
const findByOutsideToken = ({ records }: State, loginType: string, token: string) => {
  const outsideId = loginType === 'guest' ? `guest:${token}` : token
  // The token must carry the prefix of the login type it came with and at least one character
  // after it. So "google:Ann" sent as "apple" is turned down, as is a guest without a device id.
  if (!/^(guest|google|apple):./.test(outsideId) || !outsideId.startsWith(`${loginType}:`)) return undefined
  // Looked up before anything is added, so the same outside id returns to the same account.
  const known = records.users.find(user => user.outsideId === outsideId)
  if (known) return known
  if (loginType === 'guest') return addUser(records, { outsideId, roles: [UserRoles.guest] })
  // Skips the prefix and its colon: "google:Ann Lee" loses 7 characters and leaves "Ann Lee",
  // which becomes "ann.lee" in the address below.
  const name = outsideId.slice(loginType.length + 1)
  const email = `${name.toLowerCase().replace(/[^a-z0-9]+/g, '.')}@example.com`
  return addUser(records, { outsideId, firstname: name, email, isEmailVerified: true })
}

export const tokenRoutes = (api: ApiRoutes, state: State) => {
  api.post('/oauth/token', async context => {
    const form = await readForm(context)
    const field = (name: string) => String(form.get(name) ?? '')

    if (isOlder(field('version'), state.oldestVersion))
      return fail(context, 'unauthorized', updateDemand(state.oldestVersion), 401)

    if (field('grant_type') === 'refresh_token') {
      // On its first start the app has no token. A browser would report an error status in its console.
      const token = field('refresh_token')
      if (!token) return fail(context, 'invalid_request', 'Missing refresh token', 200)
      const holder = findRefreshHolder(state, token)
      // The used token is handed on along with its holder, unlike at a sign-in, where there is
      // none.
      return holder
        ? context.json(issueTokens(state, holder, token))
        : fail(context, 'invalid_grant', 'Invalid refresh token')
    }

    if (field('grant_type') !== 'password')
      return fail(context, 'unsupported_grant_type', 'Unknown grant type')
    const user =
      field('login_type') === 'email'
        ? findByPassword(state, field('username'), field('password'))
        : findByOutsideToken(state, field('login_type'), field('token'))
    if (!user) return fail(context, 'invalid_grant', 'Bad credentials')
    // Anything but "ios" is stored as Android. A refresh does not come this far and leaves the
    // device type alone.
    user.deviceType = field('device_type') === 'ios' ? 'ios' : 'android'
    return context.json(issueTokens(state, user))
  })
}
