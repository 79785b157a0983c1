import type { Page } from '@playwright/test'
import { type Backend, expect, openSignedIn, test } from './journey'

const DAY = 86_400_000

/** A time zone in which it is another day than in UTC, by which the server counts. */
const timezoneId = new Date().getUTCHours() < 12 ? 'Etc/GMT+12' : 'Etc/GMT-14'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const pick = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click()

const openMenu = async (page: Page, backend: Backend, email: string) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  await button(page, 'Data Entry').click()
}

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
  await openMenu(page, backend, 'dataentry@work.example')
  await expect(button(page, /^Image Proposals \d+$/)).toBeVisible()

  await backend.fault({ path: `${path}*`, drop: true })
  await button(page, 'Priority Items for Editing').click()
  await expect(page.getByText('Something went wrong. Try refresh page')).toBeVisible()
  await button(page, 'Refresh').press('Enter')
  await readToEnd(page, 19)
  await button(page, /^Sorted by/).click()
  await pick(page, 'Scan Date')
  await page.getByRole('switch', { name: 'Suppressed items only' }).click()
  await readToEnd(page, 4)
  const question = { popular: 'true', sort: 'last_scan_date:desc', showSuppressed: 'true' }
  expect((await backend.requests(path)).at(-1)?.query).toMatchObject(question)

  // The product lacks nothing any more, so it leaves the list.
  await page.getByRole('switch', { name: 'Suppressed items only' }).click()
  await button(page, /^Chili Beans, Club Pack/).click()
  await button(page, 'Photo of Ingredients').click()
  await page.getByPlaceholder('enter ingredients').fill('Beans, Chili')
  await button(page, 'Done').click()
  await button(page, 'Save').click()
  await button(page, 'View Priority Items for Editing').click()
  await readToEnd(page, 18)
  await button(page, 'Go back').click()
  await expect(button(page, 'Priority Items for Editing 18')).toBeVisible()

  await button(page, 'Not TA items with only 1 ingredient 12').click()
  await button(page, /^Golden Broth Cubes/).click()
  await button(page, 'Exclude').click()
  await button(page, 'Back to Data Entry').click()
  await expect(button(page, 'Not TA items with only 1 ingredient 11')).toBeVisible()
})

test.describe(() => {
  test.use({ timezoneId })

  test('promoted data entry finds an edit by person and day, and what the online retailer sells', async ({
    page,
    backend,
  }) => {
    test.slow()
    await openMenu(page, backend, 'promoted@work.example')
    await expect(button(page, /^Image Proposals \d+ \| \d+$/)).toBeVisible()

    await button(page, 'D. E. Edits').click()
    await readToEnd(page, 10)
    await button(page, /^from/).click()
    await page.getByLabel('Date', { exact: true }).fill(new Date(Date.now() - DAY).toISOString().slice(0, 10))
    await button(page, 'Confirm').click()
    await readToEnd(page, 20)
    await button(page, /^Done by/).click()
    await pick(page, 'Ravi Castell')
    await readToEnd(page, 5)
    await button(page, 'Go back').click()
    await expect(button(page, 'D. E. Edits 5')).toBeVisible()

    await button(page, 'Marketing').click()
    await button(page, 'Amazon Sellable Products').click()
    await button(page, /^Filter by/).click()
    await pick(page, 'Almost Approved')
    await pick(page, 'Sellable')
    await button(page, 'Apply').click()
    await expect(page.getByText('Total products: 21')).toBeVisible()
    await readToEnd(page, 21)
    await page.getByPlaceholder('Search for products').fill('vanilla')
    await expect(page.getByText('Total products: 21')).toHaveCount(0)
    await button(page, /^sorted by/).click()
    await pick(page, 'Scan Date')

    // The search ends with the visit, the order and the filters stay.
    await button(page, 'Go back').click()
    await button(page, 'Amazon Sellable Products').click()
    await expect(page.getByText('Total products: 21')).toBeVisible()
    await expect(button(page, 'sorted by: Scan Date')).toBeVisible()
  })
})
