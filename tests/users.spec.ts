import type { Page } from '@playwright/test'
import { button, press } from './curation'
import { type Backend, expect, openSignedIn, scrollTo, test } from './journey'

const LIST = '/admin/getUsersBy'
const UPDATE = '/admin/user/update'

const card = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const permission = (page: Page, name: string) => page.getByRole('switch', { name, exact: true })

const openUsers = async (page: Page, backend: Backend, email: string, menu: string) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const row of [menu, 'User Management']) await press(page, row)
}

test('a user who is found gets a role for the next sign-in from an admin, and details from promoted data entry', async ({
  page,
  backend,
  browser,
}) => {
  test.slow()
  await backend.fault({ path: `${LIST}*`, times: 1, drop: true })
  await openUsers(page, backend, 'admin@work.example', 'Admin Panel')
  await expect(page.getByText('Something went wrong. Try refresh page')).toBeVisible()
  await press(page, 'Try again')
  await scrollTo(page, card(page, /guest-200353/))

  await press(page, 'filter by: All')
  await page.getByRole('radio', { name: 'Promoted Data Entry' }).click()
  await expect(card(page, /Ravi Castell.*promoted data entry/)).toBeVisible()
  await expect(card(page, /Mira Holloway/)).toHaveCount(0)

  await page.getByPlaceholder('Search for users').fill('Holloway')
  await expect(page.getByText('filter by:')).toHaveCount(0)
  await card(page, /Mira Holloway/).click()
  await expect(permission(page, 'User')).toBeDisabled()
  await permission(page, 'Manager').click()
  await page.getByRole('textbox', { name: 'First Name' }).fill('Myra')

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

  const manager = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(manager, backend, 'shopper@home.example')
  await manager.getByRole('tab', { name: 'My profile' }).click()
  await expect(button(manager, 'Statistics')).toBeVisible()

  const promoted = await browser.newPage({ baseURL: backend.url })
  await openUsers(promoted, backend, 'promoted@work.example', 'Data Entry')
  await card(promoted, /Myra Holloway.*manager/).click()
  await expect(permission(promoted, 'Manager')).toBeChecked()
  await expect(promoted.getByRole('switch', { disabled: false })).toHaveCount(0)
  await promoted.getByRole('textbox', { name: 'First Name' }).fill('Mira')
  await press(promoted, 'Update User')
  await expect(promoted.getByText('Profile successfully updated')).toBeVisible()
  await press(promoted, 'Go back')
  await expect(card(promoted, /Mira Holloway.*manager/)).toBeVisible()
})
