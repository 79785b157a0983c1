/*
 * Lets staff search the accounts and edit them. An edit is checked in full before the one call
 * that writes to the user, so a refusal leaves the account unchanged. What may be edited depends
 * on the editor: roles, and the email of staff, are up to admins.
 */
import { UserRoles } from '#/app/statuses'
import { change, demand, demandById, refuseIf, update } from '#/backend/changes'
import type { User } from '#/backend/records/types'
import { findByEmail, usernameOf } from '#/backend/records/users'
import { type ApiRoutes, readPage, succeed, takePage } from '#/backend/replies'
import { readChanges } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

/**
 * `user` is renamed because the functions below use that name for an account.
 */
const { admin, superAdmin, user: plainUser, vip, guest } = UserRoles

const isAdmin = ({ roles }: User) => roles.includes(admin) || roles.includes(superAdmin)
/**
 * Any role outside these three makes somebody staff, so a role added to UserRoles later counts as
 * staff unless it is listed here. One such role is enough, even beside a plain one.
 */
const isStaff = ({ roles }: User) => roles.some(role => ![plainUser, vip, guest].some(own => own === role))

const readRole = (text: string) =>
  demand(
    Object.values(UserRoles).find(role => role === text),
    'Unknown role',
  )

/**
 * Fields not named here, such as the password, do not reach the reply.
 */
const describe = (user: User) => ({
  id: user.id,
  firstname: user.firstname,
  lastname: user.lastname,
  email: user.email,
  username: usernameOf(user),
  zipcode: user.zipcode,
  phoneNumber: user.phoneNumber,
  roles: user.roles,
  deviceType: user.deviceType,
})

/** All accounts, as staff manage them. */
export const userEditRoutes = (api: ApiRoutes, state: State) => {
  for (const role of ['admin', 'promoteddataentry']) {
    api.get(`/${role}/getUsersBy`, context => {
      const { type = 'all', term = '' } = context.req.query()
      const offered = state.records.users.filter(
        ({ roles }) => type === 'all' || roles.some(known => known === type),
      )
      const found = search(offered, term, user => ({
        name: [user.firstname, user.lastname, usernameOf(user)].filter(Boolean).join(' '),
      }))
      const users = takePage(found, readPage(context, 8)).map(describe)
      return succeed(context, { users, total: found.length })
    })

    /** New roles reach the app at the next sign-in. */
    api.post(
      `/${role}/user/update`,
      change(async context => {
        const { id, roles, ...details } = await readChanges(context, {
          id: '',
          firstname: '',
          lastname: '',
          zipcode: '',
          birthDate: '',
          phoneNumber: '',
          email: '',
          roles: [''],
        })
        const { email } = details
        const editor = context.var.user
        const user = demandById(state.records.users, id, 'User not found')
        // Roles sent by an editor who is no admin are ignored without an error, and the rest of
        // the edit still goes through.
        const newRoles = isAdmin(editor) ? roles?.map(readRole) : undefined
        // Sending the present address back is no change, so saving an untouched form does not cost
        // the user the verified status.
        const hasNewEmail = email !== undefined && email !== user.email
        if (hasNewEmail) {
          refuseIf(!email.includes('@'), 'Please enter a valid email address')
          // An address without an owner is treated as the user's own, so the one comparison below
          // covers both permitted cases.
          const owner = findByEmail(state.records, email) ?? user
          refuseIf(owner !== user, 'This email address belongs to another account')
          // Anybody who receives the mails of an account can take it over.
          refuseIf(isStaff(user) && !isAdmin(editor), 'Only admins can change the email of staff')
        }
        update(user, { ...details, roles: newRoles, isEmailVerified: hasNewEmail ? false : undefined })
      }),
    )
  }
}
