import type { Page } from '@playwright/test'
import {
  button,
  expect,
  expectSent,
  field,
  fillAll,
  openMenu,
  openSignedIn,
  openTab,
  press,
  scrollTo,
  test,
} from './journey'

const LIST = '/admin/getUsersBy'
const UPDATE = '/admin/user/update'

const permission = (page: Page, name: string) => page.getByRole('switch', { name, exact: true })

test('a user who is found gets a role for the next sign-in from an admin, and details from promoted data entry', async ({
  page,
  backend,
  browser,
}) => {
  test.slow()
  await backend.fault({ path: `${LIST}*`, times: 1, drop: true })
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'User Management')
  await expect(page.getByText('Something went wrong. Try refresh page')).toBeVisible()
  await press(page, 'Try again')
  await scrollTo(page, button(page, /guest-200353/))

  await press(page, 'filter by: All')
  await page.getByRole('radio', { name: 'Promoted Data Entry' }).click()
  await expect(button(page, /Ravi Castell.*promoted data entry/)).toBeVisible()
  await expect(button(page, /Mira Holloway/)).toHaveCount(0)

  await field(page, 'Search for users').fill('Holloway')
  await expect(page.getByText('filter by:')).toHaveCount(0)
  await press(page, /Mira Holloway/)
  await expect(permission(page, 'User')).toBeDisabled()
  await permission(page, 'Manager').click()
  await field(page, 'First Name').fill('Myra')

  await backend.fault({ path: UPDATE, times: 1, json: { status: 'failed', messages: ['Not today'] } })
  await press(page, 'Update User')
  await expect(page.getByText('Not today')).toBeVisible()
  await backend.fault({ path: UPDATE, times: 1, drop: true })
  await press(page, 'Update User')
  await expect(page.getByText('No connection. Please try again.')).toBeVisible()
  await backend.fault({ path: UPDATE, times: 1, held: true })
  await press(page, 'Update User')
  await expect(page.getByText('No connection. Please try again.')).toHaveCount(0)
  await expect(page.getByText('Profile successfully updated')).toHaveCount(0)
  await backend.release()
  await expect(page.getByText('Profile successfully updated')).toBeVisible()
  // The list shows everybody with the role again, and says so.
  await press(page, 'Go back')
  await expect(field(page, 'Search for users')).toHaveValue('')
  await expect(button(page, 'filter by: Promoted Data Entry')).toBeVisible()
  await expect(button(page, /Ravi Castell/)).toBeVisible()

  const manager = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(manager, backend, 'shopper@home.example')
  await openTab(manager, 'My profile')
  await expect(button(manager, 'Statistics')).toBeVisible()

  const promoted = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(promoted, backend, 'promoted@work.example')
  await openMenu(promoted, 'Data Entry', 'User Management')
  await press(promoted, /Myra Holloway.*manager/)
  await expect(permission(promoted, 'Manager')).toBeChecked()
  await expect(promoted.getByRole('switch', { disabled: false })).toHaveCount(0)
  // The email stays: only admins change that of a manager.
  const typed = await fillAll(promoted, {
    'First Name': 'Mira',
    'Last Name': 'Holloway',
    Email: 'shopper@home.example',
  })
  await openTab(promoted, 'My profile')
  await press(promoted, 'Update User')
  await expect(promoted.getByText('Profile successfully updated')).toBeVisible()
  await expectSent(backend, '/promoteddataentry/user/update', typed)
  await press(promoted, 'Go back')
  await expect(button(promoted, /Mira Holloway.*manager/)).toBeVisible()
})
