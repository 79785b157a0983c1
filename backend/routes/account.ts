/*
 * Lets signed-in users read and change their profile, change their password and delete their
 * account. The routes work on the user record found in the context and change it in place, so the
 * shared state sees a change at once. Checks come before the first write, and a refused request
 * leaves the record as it was.
 */
import type { User } from '#/backend/records/types'
import { findByEmail, removeUser } from '#/backend/records/users'
import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import { optionalText, readJson } from '#/backend/requests'
import type { State } from '#/backend/state'
import { issueTokens } from '#/backend/tokens'
import { isHuman } from './recaptcha'

/**
 * Picks the fields one by one, so that the password and other parts of the record stay out of
 * replies.
 */
const details = ({ firstname, lastname, zipcode, birthDate, gender, phoneNumber, email }: User) => ({
  firstname,
  lastname,
  zipcode,
  birthDate,
  gender,
  phoneNumber,
  email,
})

/** What people tell of themselves. */
export const person = {
  email: '',
  firstname: optionalText,
  lastname: optionalText,
  zipcode: optionalText,
  birthDate: optionalText,
  phoneNumber: optionalText,
}

/** What signed-in users do with their own account. */
export const accountRoutes = (api: ApiRoutes, state: State) => {
  api.get('/auth/profile/get', context => succeed(context, details(context.var.user), 'User found'))

  api.post('/auth/profile/update', async context => {
    const { user } = context.var
    const changes = await readJson(context, person)
    const { email } = changes
    if (!email.includes('@')) return refuse(context, 'Please enter a valid email address')
    // A free address finds nobody and falls back to the user, so it passes just like the user's
    // present one.
    if ((findByEmail(state.records, email) ?? user) !== user)
      return refuse(context, 'This email address belongs to another account')

    // Has to be compared before the assignment overwrites the old address.
    const hasNewEmail = email !== user.email
    // The body replaces all fields of `person`: a text that was left out arrives as `null` and
    // clears the stored one.
    Object.assign(user, changes)
    if (!hasNewEmail) return succeed(context, details(user), 'User updated')
    user.isEmailVerified = false
    return succeed(context, { ...details(user), token: issueTokens(state, user) }, 'User updated')
  })

  api.post('/auth/profile/password/change', async context => {
    const { user } = context.var
    const sample = { currentPassword: '', newPassword: '', recaptcha: '' }
    const { currentPassword, newPassword, recaptcha } = await readJson(context, sample)
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    if (!currentPassword || currentPassword !== user.password)
      return refuse(context, 'The current password is not correct')
    if (!newPassword) return refuse(context, 'Please specify password')
    user.password = newPassword
    return succeed(context, {}, 'Password updated')
  })

  api.delete('/auth/profile/remove/:password', context => {
    const { user } = context.var
    // The header is compared only if it was sent; without it the password in the path decides
    // alone.
    const passwords = [context.req.param('password'), context.req.header('password') ?? user.password]
    if (passwords.some(password => password !== user.password)) return refuse(context, 'Invalid password')
    removeUser(state.records, user)
    return succeed(context, {}, 'User removed')
  })
}
