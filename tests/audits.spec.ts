import type { Page } from '@playwright/test'
import { type Backend, expect, openSignedIn, test } from './journey'

const DAY = 86_400_000

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click()

const openMenu = async (page: Page, backend: Backend, email: string, ...rows: string[]) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const row of rows) await button(page, row).click()
}

const beginRange = async (page: Page, daysAgo: number) => {
  const day = new Date(Date.now() - daysAgo * DAY).toISOString().slice(0, 10)
  await button(page, /^from/).click()
  await page.getByLabel('Date', { exact: true }).fill(day)
  await button(page, 'Confirm').click()
}

const approve = async (page: Page, name: string) => {
  await expect(page.getByRole('textbox', { name: 'name', exact: true })).toHaveValue(name)
  await button(page, /^Approval Status/).click()
  await pick(page, 'Tovin Approved')
  await button(page, 'Save').click()
}

test('a checked product leaves its audit, the next one follows, and the menu counts the rest', async ({
  page,
  backend,
}) => {
  test.slow()
  await openMenu(page, backend, 'admin@work.example', 'Admin Panel', 'Products')

  await button(page, 'D. E. Customer Photos').click()
  await expect(page.getByText('Total products: 27')).toBeVisible()
  await button(page, 'White Sandwich Bread, Club Pack').click()
  await approve(page, 'White Sandwich Bread, Club Pack')
  await button(page, 'Go to Next Item').click()
  await approve(page, 'Brioche Rolls, Club Pack')
  await button(page, 'View Completed Customer Photos').click()
  await expect(page.getByText('Total products: 25')).toBeVisible()
  await expect(button(page, 'White Sandwich Bread, Club Pack')).toHaveCount(0)

  await button(page, /^Done by/).click()
  await page.getByRole('radio').nth(1).click()
  await expect(page.getByText('Total products: 25')).toHaveCount(0)
  await button(page, 'Go back').click()
  // The list of one person is not what the next visit opens with.
  await button(page, /^D. E. Customer Photos/).click()
  await expect(page.getByText('Total products: 25')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(button(page, 'D. E. Customer Photos 25')).toBeVisible()

  await button(page, /^Prom. D. E. Approvals/).click()
  await expect(page.getByText('Total products: 3')).toBeVisible()
  await beginRange(page, 1)
  await expect(page.getByText('Total products: 6')).toBeVisible()
  await button(page, 'Garlic Herb Butter').click()
  await button(page, 'Save').click()
  await button(page, 'View Data Entry Approvals').click()
  await expect(page.getByText('Total products: 5')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(button(page, 'Prom. D. E. Approvals 5')).toBeVisible()
})

test('admins read how much was scanned, managers what the staff did, on the days that they choose', async ({
  page,
  backend,
  browser,
}) => {
  test.slow()
  await openMenu(page, backend, 'admin@work.example', 'Admin Panel', 'Statistics', 'App Statistics')
  const scans = page.getByText('Number of Scans in Date Range').locator('..')
  await expect(scans).toHaveText(/Range[1-9]/)
  await backend.fault({ path: '/admin/getScansInDateRange*', json: { status: 'failed' } })
  await beginRange(page, 1)
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(scans).toHaveText(/Range0$/)
  await beginRange(page, 2)
  await expect(scans).toHaveText(/Range[1-9]/)
  await button(page, 'Go back').click()
  await expect(button(page, 'Employee Performance')).toBeVisible()

  const manager = await browser.newPage({ baseURL: backend.url })
  await openMenu(manager, backend, 'manager@work.example', 'Statistics', 'Employee Performance')
  await expect(manager.getByRole('heading', { name: 'dataentry@work.example' })).toBeVisible()
  const minutes = manager.getByText('Minutes Online').first().locator('..')
  const today = await minutes.innerText()
  await backend.fault({ path: '/manager/getTrackingInfo*', json: { status: 'failed' } })
  await beginRange(manager, 1)
  await expect(manager.getByText('Something went wrong')).toBeVisible()
  expect(await minutes.innerText()).toBe(today)
  await beginRange(manager, 2)
  await expect.poll(() => minutes.innerText()).not.toBe(today)
  await manager.close()
})
