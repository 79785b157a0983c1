import type { Endpoint } from '#/app/api/endpointSchema'
import type { RoleFlags } from '#/app/session/profile'

const flags = {
  admin: 'isAdmin',
  promoteddataentry: 'isPromotedDataEntry',
  dataentry: 'isDataEntry',
} as const

/** The endpoint of the first role, in the order given, that the user has. Throws for a user with none of them. */
export const endpointByRole = (
  profile: Pick<RoleFlags, (typeof flags)[keyof typeof flags]>,
  endpoints: Partial<Record<keyof typeof flags, Endpoint>>,
): Endpoint => {
  const role = (Object.keys(endpoints) as (keyof typeof flags)[]).find(name => profile[flags[name]])
  const endpoint = role && endpoints[role]
  if (!endpoint) throw new Error('This account has no role for the request')
  return endpoint
}
