import type { Page } from '@playwright/test'
import { type Backend, expect, openSignedIn, test } from './journey'

const PENDING = '/promoteddataentry/listPendingReviewProducts'
const JUDGE = '/promoteddataentry/updateProductsApprovalStatus'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
/** Products have a checkbox while staff choose several. */
const tick = (page: Page, name?: string) => page.getByRole('checkbox', { name })

const openProducts = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'lead@work.example')
  await page.getByRole('tab', { name: 'My profile' }).click()
  await button(page, 'Admin Panel').click()
  await button(page, 'Products').click()
}

const judge = async (page: Page, verdict: string, products: string[]) => {
  for (const name of products) await tick(page, name).click()
  await expect(page.getByText(`${products.length} items selected`)).toBeVisible()
  await button(page, verdict).click()
  await page.getByRole('alertdialog').getByRole('button', { name: verdict }).click()
}

test('a queue worked through to its end brings every product once, though a page fails on the way', async ({
  page,
  backend,
}) => {
  test.slow()
  await openProducts(page, backend)
  await backend.fault({ path: `${PENDING}?*page=1*`, drop: true })
  await button(page, 'Search/Edit/Approve').click()
  await expect(page.getByText('Total products: 54')).toBeVisible()
  await page.mouse.move(196, 500)
  await page.mouse.wheel(0, 900)
  await button(page, 'Try again').click()
  await expect(button(page, 'Steel Cut Oats, Club Pack')).toBeVisible()

  const seen: string[] = []
  const end = page.getByText('No Result')
  while (!(await end.isVisible())) {
    await button(page, 'Select').click()
    const names = await tick(page).allInnerTexts()
    await judge(page, 'Approve', names)
    seen.push(...names)
    for (const name of names) await expect(button(page, name)).toHaveCount(0)
    await expect(
      page
        .getByRole('button', { name: /Pack|Drink|Lemonade/ })
        .first()
        .or(end),
    ).toBeVisible()
  }
  expect([seen.length, new Set(seen).size]).toEqual([54, 54])
})

test('staff search the catalogue, judge what they find, and see it in the counts', async ({
  page,
  backend,
}) => {
  const field = page.getByPlaceholder('Search for products')
  const products = ['Wildflower Honey, Club Pack', 'Lemon Honey, Club Pack']
  const reject = async () => {
    await button(page, 'Select').click()
    await judge(page, 'Reject', products)
  }
  await openProducts(page, backend)
  await button(page, 'Search/Edit/Approve').click()
  await field.fill('honey')
  await expect(button(page, 'Clover Honey')).toBeVisible()
  await button(page, /^sorted by/).click()
  await page.getByRole('radio', { name: 'Relevance' }).click()
  await button(page, /^Filter by/).click()
  await page.getByRole('radio', { name: 'Under Review' }).click()
  await button(page, 'Apply').click()
  await expect(page.getByText('Total products: 2')).toBeVisible()

  // People who have gone on are not called back by a product that loads slowly.
  await backend.fault({ path: '/employee/product/id/*', held: true })
  await button(page, products[0] ?? '').click()
  await button(page, 'Go back').click()
  await backend.release()
  await button(page, 'Search/Edit/Approve').click()
  await expect(field).toHaveValue('honey')

  await backend.fault({ path: JUDGE, json: { status: 'failed' } })
  await reject()
  await button(page, 'OK').click()
  await expect(tick(page)).toHaveCount(0)
  await reject()
  await expect(page.getByText('You’ve changed status of 2 products to "not approved".')).toBeVisible()
  await expect(page.getByText('No Result')).toBeVisible()
  await button(page, /^Filter by/).click()
  await page.getByRole('radio', { name: 'Not Approved' }).click()
  await button(page, 'Apply').click()
  for (const name of products) await expect(button(page, name)).toBeVisible()
  const search = { term: 'honey', approvalStatus: 'not_approved', allProductStatuses: true }
  expect((await backend.requests('/catalog/search')).at(-1)?.json).toMatchObject(search)

  await button(page, /^Filter by/).click()
  await button(page, 'Clean').click()
  await button(page, 'Cancel').click()
  await expect(page.getByText('Total products: 52')).toBeVisible()
  await button(page, 'Go back').click()
  await expect(button(page, 'Search/Edit/Approve 52')).toBeVisible()
})

test('a queue that has failed goes on from its start, with its switch, order and filter', async ({
  page,
  backend,
}) => {
  const path = '/admin/listNotApprovedProductsWithNoBadIngredients'
  const asked = async () => (await backend.requests(path)).map(({ query }) => query)
  await openProducts(page, backend)
  await backend.fault({ path: `${path}?*page=1*`, drop: true })
  await button(page, 'Not TA items with no bad ingredients').click()
  await expect(button(page, 'Taco Seasoning, Club Pack')).toBeVisible()
  await page.mouse.move(196, 500)
  await page.mouse.wheel(0, 900)
  await expect(button(page, 'Try again')).toBeVisible()
  await page.mouse.wheel(0, -900)
  await page.mouse.wheel(0, 900)
  await button(page, 'Try again').click()
  await expect(button(page, 'Sparkling Spring Water, Club Pack')).toBeVisible()
  expect((await asked()).map(({ page }) => page)).toEqual(['0', '1', '0', '1'])

  await button(page, /^Sorted by/).click()
  await page.getByRole('radio', { name: 'Scan Date' }).click()
  await button(page, /^Filter by/).click()
  await page.getByRole('radio', { name: 'Personal Care' }).click()
  await button(page, 'Apply').click()
  await expect(page.getByRole('radio')).toHaveCount(0)
  await page.getByRole('switch', { name: 'Exception items only' }).click()
  await expect(page.getByText('No Products found.')).toBeVisible()
  const question = { sort: 'last_scan_date:desc', showExceptional: 'true', categoriesFilter: '100086' }
  expect((await asked()).at(-1)).toEqual({ size: '8', page: '0', ...question })
})
