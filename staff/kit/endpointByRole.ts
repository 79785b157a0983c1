import { type Endpoint, endpointSchema } from '#/app/api/endpointSchema'
import type { RoleFlags } from '#/app/session/profile'

const flags = {
  admin: 'isAdmin',
  promoteddataentry: 'isPromotedDataEntry',
  dataentry: 'isDataEntry',
  manager: 'isManager',
} as const

type Role = keyof typeof flags

const branches: Record<Role, Partial<Record<string, Endpoint>>> = endpointSchema

/** The endpoint of the first role, in the order given, that the user has. Throws for a user with none of them. */
export const endpointByRole = <Given extends Role>(
  profile: Pick<RoleFlags, (typeof flags)[Role]>,
  name: keyof (typeof endpointSchema)[Given] & string,
  ...roles: Given[]
): Endpoint => {
  const role = roles.find(candidate => profile[flags[candidate]])
  const endpoint = role && branches[role][name]
  if (!endpoint) throw new Error('This account has no role for the request')
  return endpoint
}
