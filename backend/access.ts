import { createMiddleware } from 'hono/factory'
import { localSettings } from '#/app/platform/settingValues'
import { UserRoles } from '#/app/statuses'
import type { Role } from './records/types'
import { createUser } from './records/users'
import type { Api } from './replies'
import type { State } from './state'
import { findAccessHolder } from './tokens'

/** First segments of all API paths, with the roles that a branch is for. An empty list means everybody. */
const { admin, superAdmin, manager, promotedDataEntry, dataEntry } = UserRoles
const branches: Record<string, Role[]> = {
  oauth: [],
  auth: [],
  profile: [],
  pushNotification: [],
  catalog: [],
  employee: [dataEntry, promotedDataEntry, manager, admin, superAdmin],
  dataentry: [dataEntry, promotedDataEntry, admin, superAdmin],
  promoteddataentry: [promotedDataEntry, admin, superAdmin],
  manager: [manager, admin, superAdmin],
  admin: [admin, superAdmin],
}

/** Everybody may read the catalogue. Only staff may rebuild its search index. */
const rolesFor = (path: string) =>
  (path.startsWith('/catalog/index/') ? branches.promoteddataentry : branches[path.split('/')[1] ?? '']) ?? []

export const apiPaths = Object.keys(branches).map(branch => `/${branch}/*`)

/** Paths that the app calls before anybody is signed in, with its own credential. */
const clientPaths = [
  '/oauth/token',
  '/auth/register',
  '/auth/resetPassword',
  '/auth/validateResetPasswordCode',
  '/auth/profile/updatePassword',
]

const clientCredential = process.env.API_CLIENT_CREDENTIAL ?? localSettings.API_CLIENT_CREDENTIAL

/** Somebody who takes the quiz before the first sign-in. */
const stranger = createUser(0, { roles: [] })

/** Decides who may call a path, before anything checks that the path exists. */
export const checkAccess = (state: State) =>
  createMiddleware<Api>(async (context, next) => {
    const { path, method } = context.req
    const authorization = context.req.header('authorization')

    if (clientPaths.includes(path)) {
      if (authorization !== `Basic ${clientCredential}`) return context.json({ error: 'invalid_client' }, 401)
      return next()
    }

    const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1] ?? ''
    const isQuiz = method === 'GET' && path === '/profile/onboarding'
    const user = isQuiz && !authorization ? stranger : findAccessHolder(state, token)
    if (!user) return context.json({ error: 'invalid_token' }, 401)

    const roles = rolesFor(path)
    if (roles.length > 0 && !roles.some(role => user.roles.includes(role)))
      return context.json({ error: 'access_denied', error_description: 'Access is denied' }, 403)

    context.set('user', user)
    return next()
  })
