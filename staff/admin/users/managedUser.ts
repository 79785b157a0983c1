import type { Id } from '#/app/ids'
import { UserRoles } from '#/app/statuses'

/** An account as staff manage it. */
export interface ManagedUser {
  id: Id
  firstname?: string | null
  lastname?: string | null
  email?: string | null
  username: string
  zipcode?: string | null
  phoneNumber?: string | null
  roles?: string[]
  /** "ios", "android" or something else. */
  deviceType?: string | null
}

/** Roles in the order in which staff choose from them. */
export const userManagementRoles = [
  { label: 'Super Admin', value: UserRoles.superAdmin },
  { label: 'Admin', value: UserRoles.admin },
  { label: 'Promoted Data Entry', value: UserRoles.promotedDataEntry },
  { label: 'Data Entry', value: UserRoles.dataEntry },
  { label: 'Manager', value: UserRoles.manager },
  { label: 'Vip', value: UserRoles.vip },
  { label: 'User', value: UserRoles.user },
  { label: 'Guest', value: UserRoles.guest },
]

/** Without a name or an e-mail, only the user name tells who it is. */
export const isNameless = ({ firstname, lastname, email }: ManagedUser) => !firstname && !lastname && !email
