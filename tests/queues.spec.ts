import type { Page } from '@playwright/test'
import { button, expect, field, openMenu, openSignedIn, press, test } from './journey'

const LEAD = 'lead@work.example'
const PENDING = '/promoteddataentry/listPendingReviewProducts'
const JUDGE = '/promoteddataentry/updateProductsApprovalStatus'

/** Products have a checkbox while staff choose several. */
const tick = (page: Page, name?: string | RegExp) => page.getByRole('checkbox', { name })

const judge = async (page: Page, verdict: string, products: (string | RegExp)[]) => {
  for (const name of products) await tick(page, name).click()
  await expect(page.getByText(`${products.length} items selected`)).toBeVisible()
  await press(page, verdict)
  await press(page.getByRole('alertdialog'), new RegExp(verdict))
}

test('a queue worked through to its end brings every product once, though a page fails on the way', async ({
  page,
  backend,
}) => {
  test.slow()
  await backend.fault({ path: `${PENDING}?*page=1*`, drop: true })
  await openSignedIn(page, backend, LEAD)
  await openMenu(page, 'Admin Panel', 'Products', 'Search/Edit/Approve')
  await expect(page.getByText('Total products: 54')).toBeVisible()
  await page.mouse.move(196, 500)
  await page.mouse.wheel(0, 900)
  await press(page, 'Try again')
  await expect(button(page, /^Steel Cut Oats, Club Pack/)).toBeVisible()

  const seen: string[] = []
  const end = page.getByText('No Result')
  while (!(await end.isVisible())) {
    await press(page, 'Select')
    const names = await tick(page).allInnerTexts()
    await judge(page, 'Approve', names)
    seen.push(...names)
    for (const name of names) await expect(button(page, name)).toHaveCount(0)
    await expect(
      button(page, /Pack|Drink|Lemonade/)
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
  const term = field(page, 'Search for products')
  const honey = /^Wildflower Honey, Club Pack/
  const products = [honey, /^Lemon Honey, Club Pack/]
  const reject = async () => {
    await press(page, 'Select')
    await judge(page, 'Reject', products)
  }
  await openSignedIn(page, backend, LEAD)
  await openMenu(page, 'Admin Panel', 'Products', 'Search/Edit/Approve')
  await term.fill('honey')
  await expect(button(page, /^Clover Honey/)).toBeVisible()
  await press(page, /^sorted by/)
  await page.getByRole('radio', { name: 'Relevance' }).click()
  await press(page, /^Filter by/)
  await page.getByRole('radio', { name: 'Under Review' }).click()
  await press(page, 'Apply')
  await expect(page.getByText('Total products: 2')).toBeVisible()

  // People who have gone on are not called back by a product that loads slowly.
  await backend.fault({ path: '/employee/product/id/*', held: true })
  await press(page, honey)
  await press(page, 'Go back')
  await backend.release()
  await press(page, /^Search\/Edit\/Approve/)
  await expect(term).toHaveValue('honey')

  await backend.fault({ path: JUDGE, json: { status: 'failed' } })
  await reject()
  await press(page, 'OK')
  await expect(tick(page)).toHaveCount(0)
  await reject()
  await expect(page.getByText('You’ve changed status of 2 products to "not approved".')).toBeVisible()
  await expect(page.getByText('No Result')).toBeVisible()
  await press(page, /^Filter by/)
  await page.getByRole('radio', { name: 'Not Approved' }).click()
  await press(page, 'Apply')
  for (const name of products) await expect(button(page, name)).toBeVisible()
  const search = { term: 'honey', approvalStatus: 'not_approved', allProductStatuses: true }
  expect((await backend.requests('/catalog/search')).at(-1)?.json).toMatchObject(search)

  await press(page, /^Filter by/)
  await press(page, 'Clean')
  await press(page, 'Cancel')
  await expect(page.getByText('Total products: 52')).toBeVisible()
  await press(page, 'Go back')
  await expect(button(page, 'Search/Edit/Approve 52')).toBeVisible()
})

test('a queue that has failed goes on from its start, with its switch, order and filter', async ({
  page,
  backend,
}) => {
  const path = '/admin/listNotApprovedProductsWithNoBadIngredients'
  const asked = async () => (await backend.requests(path)).map(({ query }) => query)
  await backend.fault({ path: `${path}?*page=1*`, drop: true })
  await openSignedIn(page, backend, LEAD)
  await openMenu(page, 'Admin Panel', 'Products', 'Not TA items with no bad ingredients')
  await expect(button(page, /^Taco Seasoning, Club Pack/)).toBeVisible()
  await page.mouse.move(196, 500)
  await page.mouse.wheel(0, 900)
  await expect(button(page, 'Try again')).toBeVisible()
  await page.mouse.wheel(0, -900)
  await page.mouse.wheel(0, 900)
  await press(page, 'Try again')
  await expect(button(page, /^Sparkling Spring Water, Club Pack/)).toBeVisible()
  expect((await asked()).map(({ page }) => page)).toEqual(['0', '1', '0', '1'])

  await press(page, /^Sorted by/)
  await page.getByRole('radio', { name: 'Scan Date' }).click()
  await press(page, /^Filter by/)
  await page.getByRole('radio', { name: 'Personal Care' }).click()
  await press(page, 'Apply')
  await expect(page.getByRole('radio')).toHaveCount(0)
  await page.getByRole('switch', { name: 'Exception items only' }).click()
  await expect(page.getByText('No Products found.')).toBeVisible()
  const question = { sort: 'last_scan_date:desc', showExceptional: 'true', categoriesFilter: '100086' }
  expect((await asked()).at(-1)).toEqual({ size: '8', page: '0', ...question })
})
