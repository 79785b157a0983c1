import type { Page } from '@playwright/test'
import { openTool } from './curation'
import {
  button,
  dragRow,
  expect,
  expectAlert,
  expectSent,
  field,
  fillAll,
  liftRow,
  openTab,
  press,
  test,
} from './journey'

/** Without "https://", shoppers' phones can't open it. */
const INCOMPLETE = 'www.shop.example'
const REFUSAL = '["The link is no web address"]'

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true })

/** Refreshes the home, as shoppers do to see what is new. */
const refreshHome = async (page: Page) => {
  await openTab(page, 'Home')
  await button(page, 'Refresh').press('Enter')
  await expect(button(page, 'Refresh')).toBeAttached()
}

// Long journeys, on a machine that may be busy with others.
test.beforeEach(() => test.slow())

test('an offer is added, put first, changed and deleted, and the home shows it so', async ({
  page,
  backend,
}) => {
  const create = '/promoteddataentry/promotion/create'
  const offer = button(page, /^Quillberry/)
  const codes = button(page, /^Copy the promo code/)
  const newButton = page.getByRole('link', { name: 'Taste two', exact: true })
  await backend.fault({ path: '/catalog/navigation/promotions?all=true*', drop: true })
  await openTool(page, backend, 'promoted@work.example', 'Promotions')

  // The home's offers lack those that are switched off: their order would go out incomplete.
  await expect(page.getByText('Failed to load promotions.')).toBeVisible()
  await dragRow(page, button(page, /^Velmoray/), button(page, /^Savorine/))
  expect(await backend.requests('/promoteddataentry/promotion/priority')).toEqual([])

  await press(page, 'Add')
  await toggle(page, 'Promo code needed').click()
  const texts = { 'Promo name': 'Quillberry', 'Promo code': 'JAM10' }
  await fillAll(page, { ...texts, URL: INCOMPLETE })
  await expect(button(page, 'Add')).toBeDisabled()
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Add Logo')])
  await chooser.setFiles('assets/readme.png')
  await expect(button(page, 'Change Logo')).toBeVisible()

  await press(page, 'Add')
  await expectAlert(page, REFUSAL)
  const typed = await fillAll(page, texts)
  await backend.fault({ path: create, drop: true })
  await press(page, 'Add')
  await expectAlert(page, 'Error')
  await expect(field(page, 'Promo code')).toHaveValue('JAM10')

  // People don't wait for a slow save. The list shows the offer once it is there, and no dialog comes up.
  await backend.fault({ path: create, held: true })
  await press(page, 'Add')
  await press(page, 'Cancel')
  await expect(button(page, /^Fjellbrook/)).toBeVisible()
  await backend.release()
  await dragRow(page, offer, button(page, /^Savorine/))
  await expectSent(backend, create, typed)
  await expect(page.getByText('Promotion order is updated')).toBeVisible()
  await refreshHome(page)
  await expect(codes.first()).toHaveAccessibleName('Copy the promo code JAM10')

  await openTab(page, 'My profile')
  await offer.click()
  await toggle(page, 'Promo code needed').click()
  await field(page, 'Button text').fill('Taste two')
  await press(page, 'Update')
  await expect(page.getByRole('dialog', { name: 'Promotion has been updated' })).toContainText('Quillberry')
  await press(page, 'Back to Promotions')
  await refreshHome(page)
  await expect(newButton).toBeVisible()
  await expect(codes.first()).toHaveAccessibleName('Copy the promo code SNACK15')

  await openTab(page, 'My profile')
  await offer.click()
  await press(page, 'Delete')
  await expectAlert(page, 'Are you sure', 'Delete')
  await expect(page.getByRole('dialog', { name: 'Promotion has been removed' })).toBeVisible()
  await press(page, 'Add another Promotion')
  await expect(field(page, 'Promo name')).toHaveValue('')
  await press(page, 'Cancel')
  await expect(button(page, /^Fjellbrook/)).toBeVisible()
  await expect(offer).toHaveCount(0)
  await refreshHome(page)
  await expect(newButton).toHaveCount(0)
})

test('the deal of the day changes, and a product comes to the front of the shop', async ({
  page,
  backend,
}) => {
  const save = '/admin/brand/spotlight/update'
  await backend.fault({ path: '/catalog/navigation/brands/spotlight', status: 500 })
  await openTool(page, backend, 'admin@work.example', 'Spotlight Brand')

  // A save without the related brands would take them away.
  await expect(button(page, 'Try again')).toBeVisible()
  await expect(button(page, 'Update')).toBeDisabled()
  await press(page, 'Try again')
  const texts = { 'Promo detail': 'Half price today' }
  await fillAll(page, { ...texts, 'Button URL': INCOMPLETE })
  await press(page, 'Update')
  await expectAlert(page, REFUSAL)
  const typed = await fillAll(page, texts)
  await press(page, 'Update')
  await expect(page.getByText('Spotlight brand has been updated')).toBeVisible()
  await expectSent(backend, save, typed)
  const sent = (await backend.requests(save)).at(-1)?.form
  expect(Object.fromEntries(sent ?? []).relatedBrands).toMatch(/^\d+, \d+$/)
  await press(page, 'Back to Marketing')
  await openTab(page, 'Home')
  await expect(page.getByText('Half price today')).toBeVisible()

  await openTab(page, 'My profile')
  await press(page, 'Sellable Products')
  await field(page, 'Search for products').fill('oat milk')
  await press(page, 'Oat Milk')
  await toggle(page, 'Show in Listing').click()
  await expect(toggle(page, 'Sellable')).toBeChecked()
  await field(page, 'Shopping link').fill('https://shop.example/oats')
  await press(page, 'Save')
  await press(page, 'View Sellable Products List')
  await expect(field(page, 'Search for products')).toHaveValue('oat milk')
  // Shoppers' home and this list are one: a refresh there ends the search.
  await refreshHome(page)
  await openTab(page, 'My profile')
  await expect(field(page, 'Search for products')).toHaveValue('')
  await expect(button(page, 'sorted by: Shop')).toBeVisible()

  // The product comes last, some pages down. Held at the top, it scrolls the list back to its start.
  await page.mouse.move(196, 500)
  const listed = button(page, 'Oat Milk')
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(listed).toBeVisible({ timeout: 500 })
  }).toPass()
  await liftRow(page, listed)
  await page.mouse.move(196, 160, { steps: 5 })
  await expect(button(page, 'Dark Chocolate 72%')).toBeInViewport()
  await page.mouse.up()
  await expect(page.getByText('Sellable products order is updated')).toBeVisible()
  await refreshHome(page)
  await expect(button(page, 'Oat Milk')).toBeVisible()
})
