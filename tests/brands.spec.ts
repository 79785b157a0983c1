import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import { button, expect, field, loggedEvents, openSignedIn, press, test } from './journey'

const SHOPPER = 'shopper@home.example'
const GUIDE = '/catalog/navigation/shoppingGuide'
const DEAL_PRODUCTS = '/catalog/navigation/brands/spotlight/relatedProducts'
const LARKENMOOR = '/catalog/navigation/products/brand/139101'

const dealCard = (page: Page) => button(page, /See the deal/)

/** Asks again for a page that has failed, as people do. */
const scrollTo = (page: Page, product: string) =>
  expect(async () => {
    const again = button(page, 'Try again')
    if (await again.isVisible()) await again.click()
    await page.mouse.move(196, 600)
    await page.mouse.wheel(0, 1500)
    await expect(button(page, product)).toBeInViewport({ timeout: 300 })
  }).toPass()

test('the page of a brand leads on from a product, to its end, and can be searched and filtered', async ({
  page,
  backend,
}) => {
  await backend.fault({ path: `${LARKENMOOR}?*page=1*`, drop: true })
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400001')}`)
  await page.getByRole('link', { name: 'Larkenmoor' }).click()
  await scrollTo(page, 'Lemon Honey, 3 Pack')

  await field(page, 'Search Products').pressSequentially('Milk')
  await expect(button(page, 'Whole Milk')).toBeInViewport()
  await press(page, 'Select status')
  await page.getByRole('checkbox', { name: 'Almost Tovin Approved' }).click()
  await page.getByRole('checkbox', { name: 'Tovin Approved', exact: true }).click()
  await page.mouse.click(200, 700)
  await button(page, 'Select status, Almost Tovin Approved, Tovin Approved').waitFor()
  await press(page, 'Reset Filters')
  await expect(button(page, 'Whole Milk')).toBeInViewport()
  await press(page, 'Cancel')
  await expect(button(page, 'Plain Yogurt')).toBeInViewport()

  const all = { size: '24', withRefinedStatuses: 'true' }
  expect((await backend.requests(LARKENMOOR)).map(({ query }) => query)).toEqual([
    { ...all, page: '0' },
    { ...all, page: '1' },
    { ...all, page: '1' },
    { ...all, page: '2' },
    { ...all, page: '0', term: 'mil' },
    { ...all, page: '0', term: 'milk' },
    { size: '24', page: '0', term: 'milk', approvalStatuses: 'almost_approved' },
    { size: '24', page: '0', term: 'milk', approvalStatuses: 'almost_approved,approved' },
    { ...all, page: '0', term: 'milk' },
    { ...all, page: '0' },
  ])
})

test('the search key asks again after a failure', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400001')}`)
  await page.getByRole('link', { name: 'Larkenmoor' }).click()
  await backend.fault({ path: `${LARKENMOOR}?*term=milk*`, drop: true })
  const search = field(page, 'Search Products')
  await search.fill('milk')
  await expect(page.getByText('Failed to fetch products')).toBeVisible()
  await search.press('Enter')
  await expect(button(page, 'Plain Yogurt')).toHaveCount(0)
})

test('the deal of the day has a code, a shop and all products of its brand', async ({ page, backend }) => {
  await backend.fault({ path: `${DEAL_PRODUCTS}?*page=1`, drop: true })
  await openSignedIn(page, backend, SHOPPER)
  await dealCard(page).click()
  await press(page, 'Copy the promo code')
  await expect(page.getByText('Promo code FIRSTBOX is copied!')).toBeVisible()

  const shop = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'Shop Savorine' }).click()
  const link = (await shop).url()
  expect(await loggedEvents(page)).toContainEqual({ name: 'spotlight_external', params: { link } })

  await page.getByRole('link', { name: 'See all: Products' }).click()
  await scrollTo(page, 'Apple Spritz, 3 Pack')
  const asked = (await backend.requests(DEAL_PRODUCTS)).map(({ query }) => query.page)
  expect(asked).toEqual(['0', '1', '1', '2'])
})

test('whoever looks at a deal that has been switched off is taken home', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await dealCard(page).waitFor()
  // The next start shows the deal that this one has stored.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:root'))).toContain('FIRSTBOX')
  const spotlightBrand = { brand: { id: '139022', name: 'Savorine' }, isSpotlightEnabled: false }
  await backend.fault({ path: GUIDE, held: true, json: { status: 'success', spotlightBrand } })
  await page.reload()
  await dealCard(page).click()
  await button(page, 'Copy the promo code').waitFor()
  await backend.release()
  await expect(button(page, 'Open favorites')).toBeVisible()
  await expect(button(page, 'Go back')).toHaveCount(0)
})
