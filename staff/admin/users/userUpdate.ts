import type { Id } from '#/app/ids'
import type { UserProfileFormValues } from '#/ui/inputs/useUserProfile'
import { userManagementRoles } from './managedUser'

/** The roles to send, in the order of the switches; none when they are as saved. Those without a switch stay. */
export const changedRoles = (roles: string[], saved?: string[]) => {
  if (saved?.length === roles.length && roles.every(role => saved.includes(role))) return undefined
  const offered: string[] = userManagementRoles.map(({ value }) => value)
  return [...offered.filter(role => roles.includes(role)), ...roles.filter(role => !offered.includes(role))]
}

/** The server keeps what is left out, so that an empty field changes nothing. */
export const userUpdate = (id: Id, form: UserProfileFormValues, roles?: string[]) => {
  const { firstname, lastname, zipcode, email, phoneNumber = '' } = form
  const isCountryCode = phoneNumber === '+' || phoneNumber === '+1'
  const details = { firstname, lastname, zipcode, phoneNumber: isCountryCode ? '' : phoneNumber, email }
  return { id, ...Object.fromEntries(Object.entries(details).filter(([, text]) => text)), roles }
}
