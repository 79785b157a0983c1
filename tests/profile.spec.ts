import type { Page } from '@playwright/test'
import {
  type Backend,
  button,
  expect,
  field,
  openSignedIn,
  openTab,
  press,
  pressEnterTwice,
  test,
} from './journey'

const SHOPPER = 'shopper@home.example'

const save = (page: Page) => button(page, 'Save Changes')

const openProfile = async (page: Page, backend: Backend, email?: string) => {
  await openSignedIn(page, backend, email)
  await openTab(page, 'My profile')
}

const menus: [who: string, email: string | undefined, firstRow: string, staffRows: string[]][] = [
  ['a guest', undefined, 'Login', []],
  ['a shopper', SHOPPER, 'Name, Mira Holloway', []],
  ['a VIP', 'vip@home.example', 'Name, Oskar Lindqvist', []],
  ['data entry', 'dataentry@work.example', 'Name, Ines Marlow', ['Data Entry']],
  ['promoted data entry', 'promoted@work.example', 'Name, Ravi Castell', ['Data Entry']],
  ['a manager', 'manager@work.example', 'Name, Greta Solberg', ['Statistics']],
  ['an admin', 'admin@work.example', 'Name, Julian Abbott', ['Admin Panel']],
]

for (const [who, email, firstRow, staffRows] of menus) {
  test(`the profile menu of ${who}`, async ({ page, backend }) => {
    await openProfile(page, backend, email)

    const accountRows = ['Email', 'Change Password', 'Additional Details']
    const personalRows = ['My Lists', 'Scan History', 'Update Allergens', 'Retake the Quiz']
    const rows = email ? [...accountRows, ...staffRows, ...personalRows] : []
    const shown = () => page.getByRole('button').evaluateAll(found => found.map(row => row.ariaLabel ?? ''))
    await expect
      .poll(async () =>
        (await shown()).slice(0, rows.length + 2).map(name => name.replace(/^Email,.*/, 'Email')),
      )
      .toEqual([firstRow, ...rows, 'Who’s Tovin?'])
    await expect(button(page, 'Logout')).toHaveCount(email ? 1 : 0)
  })
}

test('a name is sent once, with the details that stay, and a failure loses nothing', async ({
  page,
  backend,
}) => {
  await openProfile(page, backend, SHOPPER)
  await press(page, /^Name/)
  await field(page, 'First Name').fill('M')
  await save(page).click()
  await expect(page.getByText('First name must be at least 2 characters')).toBeVisible()

  await field(page, 'First Name').fill('Mirabelle')
  await backend.fault({
    method: 'POST',
    path: '/auth/profile/update',
    json: { status: 'failed', messages: ['Not today'] },
  })
  await save(page).click()
  await expect(page.getByText('Not today')).toBeVisible()

  await backend.fault({ path: '/auth/profile/update', delayMs: 1000 })
  await pressEnterTwice(field(page, 'First Name'))
  await expect(button(page, 'Name, Mirabelle Holloway')).toBeVisible()
  await expect(page.getByText('Profile successfully updated')).toBeVisible()
  const sent = await backend.requests('/auth/profile/update')
  expect(sent).toHaveLength(2)
  expect(sent[1]?.json).toEqual({
    deviceType: 'android',
    firstname: 'Mirabelle',
    lastname: 'Holloway',
    zipcode: '97205',
    birthDate: '1988-04-17T00:00:00.000Z',
    phoneNumber: '+15035550142',
    email: SHOPPER,
  })
})

test('details that could not be loaded are never overwritten', async ({ page, backend }) => {
  await backend.fault({ path: '/auth/profile/get', drop: true, times: 2 })
  await openProfile(page, backend, SHOPPER)
  await expect.poll(() => backend.requests('/auth/profile/get')).toHaveLength(1)
  await press(page, 'Name')
  await field(page, 'First Name').fill('Somebody')
  await field(page, 'Last Name').fill('Else')
  await save(page).click()

  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(field(page, 'First Name')).toHaveValue('Mira')
  expect(await backend.requests('/auth/profile/update')).toEqual([])
})

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('a birth date keeps its day, and wrong details are not sent', async ({ page, backend }) => {
    const details = { firstname: 'Mira', email: SHOPPER, birthDate: '1990-02-28' }
    await backend.fault({
      path: '/auth/profile/get',
      json: { status: 'success', messages: ['User found'], ...details },
    })
    await openProfile(page, backend, SHOPPER)
    await press(page, 'Additional Details')
    await expect(button(page, 'Birth Date, 2 / 28 / 1990')).toBeVisible()

    await field(page, 'Zip Code').fill('1234')
    await field(page, 'Phone Number').fill('+1 12')
    await save(page).click()
    await expect(page.getByText('Invalid zip code')).toBeVisible()
    await expect(page.getByText('Invalid phone number')).toBeVisible()

    await field(page, 'Zip Code').fill('k1a 0b1')
    await field(page, 'Phone Number').fill('')
    await press(page, /^Birth Date/)
    await page.getByLabel('Date', { exact: true }).fill('1990-03-01')
    await press(page, 'Confirm')
    await save(page).click()
    await press(page, 'Additional Details')
    await expect(button(page, 'Birth Date, 3 / 1 / 1990')).toBeVisible()
    await expect(field(page, 'Zip Code')).toHaveValue('k1a 0b1')
    expect(await backend.requests('/auth/profile/update')).toHaveLength(1)
  })
})

test('a new e-mail address is saved and asks for its code', async ({ page, backend }) => {
  await openProfile(page, backend, SHOPPER)
  await press(page, /^Email/)
  const address = field(page, 'Email')
  await expect(page.getByText('Verified', { exact: true })).toBeVisible()
  await save(page).click()
  await expect(page.getByText('Your email address hasn’t changed')).toBeVisible()

  await address.fill('mira@home.example')
  await expect(page.getByText('Verification required')).toBeVisible()
  await save(page).dblclick()
  await expect(page.getByText('Verify your email')).toBeVisible()
  expect((await backend.mails()).map(mail => mail.to)).toEqual(['mira@home.example'])
  expect(await backend.requests('/auth/profile/update')).toHaveLength(1)
})

test('a new password signs its user in and removes the account', async ({ page, backend }) => {
  const password = 'a/b ?#%é'
  await openProfile(page, backend, SHOPPER)
  await press(page, 'Change Password')
  await field(page, 'Current Password').fill('groceries')
  await field(page, 'New Password').fill(password)
  await field(page, 'Confirm Password').fill(password)
  await save(page).dblclick()
  await expect(page.getByText('Your password has been successfully updated.')).toBeVisible()
  expect(await backend.requests('/auth/profile/password/change')).toHaveLength(1)

  await press(page, 'Logout')
  await page.getByRole('link', { name: 'Sign In' }).click()
  await field(page, 'Email').fill(SHOPPER)
  await field(page, 'Password').fill(password)
  await press(page, 'Get Started')
  await openTab(page, 'My profile')

  const remove = async (typed: string) => {
    await press(page, 'Delete Account')
    await field(page, 'Password').fill(typed)
    await button(page, 'OK').dblclick()
  }
  await remove('groceries')
  await expect(page.getByText('Invalid password')).toBeVisible()
  await remove(password)
  await expect(page.getByText('Account successfully removed')).toBeVisible()
  await expect(page.getByText('Create your account')).toBeVisible()
  await page.goBack()
  await expect(page.getByRole('tablist')).toHaveCount(0)
  await page.reload()
  await expect(page.getByText('Get Started')).toBeVisible()
})

const editors = [
  {
    what: 'a name',
    row: /^Name/,
    fields: { 'First Name': 'Mirabelle' },
    path: '/auth/profile/update',
    success: 'Profile successfully updated',
  },
  {
    what: 'an e-mail address',
    row: /^Email/,
    fields: { Email: 'mira@home.example' },
    path: '/auth/profile/update',
    success: 'Profile successfully updated',
  },
  {
    what: 'a password',
    row: 'Change Password',
    fields: { 'Current Password': 'groceries', 'New Password': 'lemons', 'Confirm Password': 'lemons' },
    path: '/auth/profile/password/change',
    success: 'Your password has been successfully updated.',
  },
]

for (const { what, row, fields, path, success } of editors)
  test(`who leaves while ${what} is being saved stays there, and is told how it ended`, async ({
    page,
    backend,
  }) => {
    const saveAndLeave = async () => {
      await save(page).click()
      await openTab(page, 'Home')
      await backend.release()
    }
    await openProfile(page, backend, SHOPPER)
    await press(page, row)
    for (const [name, text] of Object.entries(fields)) await field(page, name).fill(text)

    await backend.fault({ path, held: true, json: { status: 'failed', messages: ['Not today'] } })
    await saveAndLeave()
    await expect(page.getByText('Not saved: Not today')).toBeVisible()
    await openTab(page, 'My profile')
    await expect(page.getByRole('alert')).toHaveText('Not today')

    await backend.fault({ path, held: true })
    await saveAndLeave()
    await expect(page.getByText(success)).toBeVisible()
    await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
    await openTab(page, 'My profile')
    await expect(button(page, 'Logout')).toBeVisible()
  })

test('a save that fails after its user has signed out is told to nobody', async ({ page, backend }) => {
  await openProfile(page, backend, SHOPPER)
  await press(page, /^Name/)
  await field(page, 'First Name').fill('Mirabelle')
  await backend.fault({ path: '/auth/profile/update', held: true, drop: true })
  await save(page).click()
  await press(page, 'Go back')
  await press(page, 'Logout')
  await expect(page.getByText('Create your account')).toBeVisible()
  await backend.release()
  await page.waitForTimeout(500)
  await expect(page.getByText('Not saved')).toHaveCount(0)
})

test('a quiz that is taken again asks the newest questions, if there are any', async ({ page, backend }) => {
  const openQuiz = async (questions?: object[]) => {
    if (questions)
      await backend.fault({
        path: '/profile/onboarding',
        json: { status: 'success', questions, total: questions.length },
      })
    await press(page, 'Retake the Quiz')
  }
  const question = (text: string) => page.getByRole('heading', { name: text })
  const leave = () => button(page, 'Go back').first().click()

  await openProfile(page, backend, SHOPPER)
  await openQuiz()
  await expect(question('What brings you here?')).toBeVisible()
  await leave()
  await openQuiz([{ id: 1, type: 'custom', text: 'What is new?', columnsNumber: 1, options: [] }])
  await expect(question('What is new?')).toBeVisible()
  await leave()
  await openQuiz([])
  await expect.poll(() => backend.requests('/profile/onboarding')).toHaveLength(3)
  await expect(question('What is new?')).toBeVisible()
  await expect(button(page, 'Submit')).toBeEnabled()
})

test('a retaken quiz is saved, renews the tokens and closes, wherever its user is', async ({
  page,
  backend,
}) => {
  await openProfile(page, backend, SHOPPER)
  await press(page, 'Retake the Quiz')
  const refreshes = (await backend.requests('/oauth/token')).length

  await page.getByText('Eating cleaner').click()
  for (let slide = 1; slide < 4; slide += 1) await press(page, 'Continue')
  await backend.fault({ path: '/profile/onboarding/answer', held: true })
  await press(page, 'Submit')
  await openTab(page, 'Home')
  await backend.release()

  await expect(page.getByText('All set! Your choices are saved.')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
  await openTab(page, 'My profile')
  await expect(button(page, 'Change Password')).toBeVisible()
  expect(await backend.requests('/profile/onboarding/answer')).toHaveLength(1)
  expect(await backend.requests('/oauth/token')).toHaveLength(refreshes + 1)
})

test('support finds the user id under a long press, and a debug build changes servers', async ({
  page,
  backend,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await backend.settings({ DEBUG_BUILD: 'true', TEST_ENV_URL: backend.url.replace('127.0.0.1', 'localhost') })
  await openSignedIn(page, backend, SHOPPER, '/', { '@user_id': 'google-123' })
  await openTab(page, 'My profile')

  await button(page, 'Logout').click({ delay: 800 })
  await expect(page.getByText('copied')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('google-123')

  await press(page, 'Switch to Test')
  await openTab(page, 'My profile')
  await expect(page.getByText('App is mapped on Local environment')).toBeVisible()
})
