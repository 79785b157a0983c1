import { put } from 'typed-redux-saga'
import type { TokenResponse } from '#/app/api/replies'
import { UserRoles } from '#/app/statuses'
import type { Action } from '#/app/store/buildAction'
import { getFirstLoads } from './firstLoads'
import { getProfileActions, type RoleFlags } from './profile'

const flagsOf = (answer: TokenResponse): RoleFlags => {
  const roles = answer.authorities ?? []
  const isPromotedDataEntry = roles.includes(UserRoles.promotedDataEntry)
  return {
    isAdmin: roles.includes(UserRoles.admin) || roles.includes(UserRoles.superAdmin),
    isManager: roles.includes(UserRoles.manager),
    isVIPUser: roles.includes(UserRoles.vip),
    isPromotedDataEntry,
    isDataEntry: roles.includes(UserRoles.dataEntry) || isPromotedDataEntry,
    roles,
    profileId: answer.profile_id ?? null,
    isSuperScanner: Boolean(answer.is_super_scanner),
  }
}

/** Derives the role flags from a token answer and loads what the role needs first. */
export function* getProfile({ payload }: Action<TokenResponse>) {
  if (!payload.authorities?.length) {
    yield* put(getProfileActions.failure(payload))
    return
  }
  const flags = flagsOf(payload)
  yield* put(getProfileActions.success(flags))
  for (const load of getFirstLoads().forRole(flags)) yield* put(load)
}
