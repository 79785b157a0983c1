import { forgetCode, isRightCode, type Mail, sendCode } from '#/backend/mails'
import { addUser, findByEmail } from '#/backend/records/users'
import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'
import { person } from './account'
import { isHuman } from './recaptcha'

const codeRequest = { email: '', recaptcha: '', code: '' }

/** New accounts, and the codes that prove to whom an e-mail address belongs. */
export const signUpRoutes = (api: ApiRoutes, state: State, postMail: (mail: Mail) => void) => {
  api.post('/auth/register', async context => {
    const account = await readJson(context, { ...person, password: '' })
    if (!account.email.includes('@')) return refuse(context, 'Please enter a valid email address')
    if (!account.password) return refuse(context, 'Please specify password')
    if (findByEmail(state.records, account.email))
      return refuse(context, 'An account with this email already exists')
    addUser(state.records, account)
    return succeed(context, {}, 'User created')
  })

  api.post('/auth/resetPassword', async context => {
    const { email, recaptcha } = await readJson(context, codeRequest)
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    if (!findByEmail(state.records, email)) return refuse(context, 'There is no account with this email')
    postMail(sendCode(state, 'Reset your password', email))
    return succeed(context, {}, 'Code sent')
  })

  api.post('/auth/validateResetPasswordCode', async context => {
    const { email, recaptcha, code } = await readJson(context, codeRequest)
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    if (!isRightCode(state, 'Reset your password', email, code)) return refuse(context, 'Invalid code')
    return succeed(context, {}, 'Code accepted')
  })

  api.post('/auth/profile/updatePassword', async context => {
    const { email, recaptcha, code, password } = await readJson(context, { ...codeRequest, password: '' })
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    const user = findByEmail(state.records, email)
    if (!user || !isRightCode(state, 'Reset your password', email, code))
      return refuse(context, 'Invalid code')
    if (!password) return refuse(context, 'Please specify password')
    user.password = password
    forgetCode(state, 'Reset your password', email)
    return succeed(context, {}, 'Password updated')
  })

  api.post('/auth/verifyEmail', async context => {
    const { email, recaptcha } = await readJson(context, codeRequest)
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    if (!email || email !== context.var.user.email)
      return refuse(context, 'This is not the email of your account')
    postMail(sendCode(state, 'Verify your email', email))
    return succeed(context, {}, 'Code sent')
  })

  api.post('/auth/validateVerifyEmailCode', async context => {
    const { user } = context.var
    const { email, recaptcha, code } = await readJson(context, codeRequest)
    if (!isHuman(state, recaptcha)) return refuse(context, 'Invalid recaptcha')
    if (!email || email !== user.email || !isRightCode(state, 'Verify your email', email, code))
      return refuse(context, 'Invalid code. Please check it and try again.')
    user.isEmailVerified = true
    forgetCode(state, 'Verify your email', email)
    return succeed(context, {}, 'Email verified')
  })
}
