import type { Page } from '@playwright/test'
import { button, expect, field, openMenu, openSignedIn, press, test } from './journey'

const DAY = 86_400_000

/** A time zone in which it is another day than in UTC, by which the server counts. */
const timezoneId = new Date().getUTCHours() < 12 ? 'Etc/GMT+12' : 'Etc/GMT-14'

const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click()

/** Scrolls until the list has shown this many products. */
const readToEnd = async (page: Page, total: number) => {
  const products = page.getByRole('button').filter({ has: page.locator('img'), hasText: /\w/ })
  const seen = new Set<string>()
  await page.mouse.move(196, 500)
  await expect
    .poll(async () => {
      for (const product of await products.allInnerTexts()) seen.add(product)
      await page.mouse.wheel(0, 400)
      return seen.size
    })
    .toBe(total)
}

test('plain data entry works through its queues, and the menu counts what is left', async ({
  page,
  backend,
}) => {
  test.slow()
  const path = '/dataentry/listCustomerProducts'
  await openSignedIn(page, backend, 'dataentry@work.example')
  await openMenu(page, 'Data Entry')
  await expect(button(page, /^Image Proposals \d+$/)).toBeVisible()

  await backend.fault({ path: `${path}*`, drop: true })
  await press(page, 'Priority Items for Editing')
  await expect(page.getByText('Something went wrong. Try refresh page')).toBeVisible()
  await button(page, 'Refresh').press('Enter')
  await readToEnd(page, 19)
  await press(page, /^Sorted by/)
  await pick(page, 'Scan Date')
  await page.getByRole('switch', { name: 'Suppressed items only' }).click()
  await readToEnd(page, 4)
  const question = { popular: 'true', sort: 'last_scan_date:desc', showSuppressed: 'true' }
  expect((await backend.requests(path)).at(-1)?.query).toMatchObject(question)

  // The product lacks nothing any more, so it leaves the list.
  await page.getByRole('switch', { name: 'Suppressed items only' }).click()
  await press(page, /^Chili Beans, Club Pack/)
  await press(page, 'Photo of Ingredients')
  await field(page, 'enter ingredients').fill('Beans, Chili')
  await press(page, 'Done')
  await press(page, 'Save')
  await press(page, 'View Priority Items for Editing')
  await readToEnd(page, 18)
  await press(page, 'Go back')
  await expect(button(page, 'Priority Items for Editing 18')).toBeVisible()

  await press(page, 'Not TA items with only 1 ingredient 12')
  await press(page, /^Golden Broth Cubes/)
  await press(page, 'Exclude')
  await press(page, 'Back to Data Entry')
  await expect(button(page, 'Not TA items with only 1 ingredient 11')).toBeVisible()
})

test.describe('where summer time begins', () => {
  test.use({ timezoneId: 'Australia/Sydney' })

  test('a day that is confirmed as it was stays that day', async ({ page, backend }) => {
    await page.clock.setFixedTime('2027-10-03T12:00Z')
    await openSignedIn(page, backend, 'promoted@work.example')
    await openMenu(page, 'Data Entry', 'D. E. Edits')
    const from = button(page, 'from 10 / 3 / 2027')
    await from.click()
    await press(page, 'Confirm')
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await expect(from).toBeVisible()
  })
})

test.describe(() => {
  test.use({ timezoneId })

  test('promoted data entry finds an edit by person and day, and what the online retailer sells', async ({
    page,
    backend,
  }) => {
    test.slow()
    await openSignedIn(page, backend, 'promoted@work.example')
    await openMenu(page, 'Data Entry')
    await expect(button(page, /^Image Proposals \d+ \| \d+$/)).toBeVisible()

    await press(page, 'D. E. Edits')
    await readToEnd(page, 10)
    await press(page, /^from/)
    await page.getByLabel('Date', { exact: true }).fill(new Date(Date.now() - DAY).toISOString().slice(0, 10))
    await press(page, 'Confirm')
    await readToEnd(page, 20)
    await press(page, /^Done by/)
    await pick(page, 'Ravi Castell')
    await readToEnd(page, 5)
    await press(page, 'Go back')
    await expect(button(page, 'D. E. Edits 5')).toBeVisible()

    await press(page, 'Marketing')
    await press(page, 'Amazon Sellable Products')
    await press(page, /^Filter by/)
    await pick(page, 'Almost Approved')
    await pick(page, 'Sellable')
    await press(page, 'Apply')
    await expect(page.getByText('Total products: 21')).toBeVisible()
    await readToEnd(page, 21)
    await field(page, 'Search for products').fill('vanilla')
    await expect(page.getByText('Total products: 21')).toHaveCount(0)
    await press(page, /^sorted by/)
    await pick(page, 'Scan Date')

    // The search ends with the visit, the order and the filters stay.
    await press(page, 'Go back')
    await press(page, 'Amazon Sellable Products')
    await expect(page.getByText('Total products: 21')).toBeVisible()
    await expect(button(page, 'sorted by: Scan Date')).toBeVisible()
  })
})
