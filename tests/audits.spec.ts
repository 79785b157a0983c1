import type { Page } from '@playwright/test'
import { button, expect, field, openMenu, openSignedIn, press, test } from './journey'
import { decide } from './productEditor'

const DAY = 86_400_000

const beginRange = async (page: Page, daysAgo: number) => {
  const day = new Date(Date.now() - daysAgo * DAY).toISOString().slice(0, 10)
  await press(page, /^from/)
  await page.getByLabel('Date', { exact: true }).fill(day)
  await press(page, 'Confirm')
}

const approve = async (page: Page, name: RegExp) => {
  await expect(field(page, 'name')).toHaveValue(name)
  await decide(page, 'Tovin Approved')
  await press(page, 'Save')
}

test('a checked product leaves its audit, the next one follows, and the menu counts the rest', async ({
  page,
  backend,
}) => {
  test.slow()
  const bread = /^White Sandwich Bread, Club Pack/
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products', 'D. E. Customer Photos')
  await expect(page.getByText('Total products: 27')).toBeVisible()
  await press(page, bread)
  await approve(page, bread)
  await press(page, 'Go to Next Item')
  await approve(page, /^Brioche Rolls, Club Pack/)
  await press(page, 'View Completed Customer Photos')
  await expect(page.getByText('Total products: 25')).toBeVisible()
  await expect(button(page, bread)).toHaveCount(0)

  await press(page, /^Done by/)
  await page.getByRole('radio').nth(1).click()
  await expect(page.getByText('Total products: 25')).toHaveCount(0)
  await press(page, 'Go back')
  // The list of one person is not what the next visit opens with.
  await press(page, /^D. E. Customer Photos/)
  await expect(page.getByText('Total products: 25')).toBeVisible()
  await press(page, 'Go back')
  await expect(button(page, 'D. E. Customer Photos 25')).toBeVisible()

  await press(page, /^Prom. D. E. Approvals/)
  await expect(page.getByText('Total products: 3')).toBeVisible()
  await beginRange(page, 1)
  await expect(page.getByText('Total products: 6')).toBeVisible()
  await press(page, /^Garlic Herb Butter/)
  await press(page, 'Save')
  await press(page, 'View Data Entry Approvals')
  await expect(page.getByText('Total products: 5')).toBeVisible()
  await press(page, 'Go back')
  await expect(button(page, 'Prom. D. E. Approvals 5')).toBeVisible()
})

test('admins read how much was scanned, managers what the staff did, on the days that they choose', async ({
  page,
  backend,
  browser,
}) => {
  test.slow()
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Statistics', 'App Statistics')
  const scans = page.getByText('Number of Scans in Date Range').locator('..')
  await expect(scans).toHaveText(/Range[1-9]/)
  await backend.fault({ path: '/admin/getScansInDateRange*', json: { status: 'failed' } })
  await beginRange(page, 1)
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(scans).toHaveText(/Range0$/)
  await beginRange(page, 2)
  await expect(scans).toHaveText(/Range[1-9]/)
  await press(page, 'Go back')
  await expect(button(page, 'Employee Performance')).toBeVisible()

  const manager = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(manager, backend, 'manager@work.example')
  await openMenu(manager, 'Statistics', 'Employee Performance')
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
