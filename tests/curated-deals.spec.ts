import type { Page } from '@playwright/test'
import { type Backend, dragRow, expect, openSignedIn, test } from './journey'

const ADMIN = 'admin@work.example'
const PROMOTED = 'promoted@work.example'

const controls = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const alert = page.getByRole('alertdialog')
  return {
    button,
    alert,
    press: (name: string | RegExp) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    toggle: (name: string) => page.getByRole('switch', { name, exact: true }),
    answer: (text: string) => alert.getByRole('button', { name: text }).click(),
    tab: (name: string) => page.getByRole('tab', { name }).click(),
    /** As a shopper does who wants to see what is new. */
    refreshHome: async () => {
      await page.getByRole('tab', { name: 'Home' }).click()
      await button('Refresh').press('Enter')
      await expect(button('Refresh')).toBeAttached()
    },
  }
}

const openMarketing = async (page: Page, backend: Backend, email: string, menu: string) => {
  const { tab, press } = controls(page)
  await openSignedIn(page, backend, email)
  await tab('My profile')
  await press(menu)
  await press('Marketing')
}

const pickPicture = async (page: Page, name: string) => {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), controls(page).press(name)])
  await chooser.setFiles('assets/readme.png')
}

// A few long journeys, which others may share the machine with.
test.beforeEach(() => test.slow())

test('an offer is added, moved to the front, changed and deleted, and the home shows it so', async ({
  page,
  backend,
}) => {
  const create = '/promoteddataentry/promotion/create'
  const { button, alert, press, field, toggle, answer, tab, refreshHome } = controls(page)
  const offer = button(/^Quillberry/)
  const code = button('Copy the promo code JAM10')
  await openMarketing(page, backend, PROMOTED, 'Data Entry')
  await press('Promotions')
  await press('Add')

  await field('Promo name').fill('Quillberry')
  await field('Promo description').fill('A jar of jam for free')
  await toggle('Promo code needed').click()
  await field('Promo code').fill('JAM10')
  await field('Button text').fill('Taste it')
  await field('URL').fill('https://quillberry.example')
  await expect(button('Add')).toBeDisabled()
  await pickPicture(page, 'Add Logo')
  await expect(button('Change Logo')).toBeVisible()

  await backend.fault({ path: create, json: { error: 'taken', messages: ['This name is taken'] } })
  await press('Add')
  await expect(alert).toContainText('["This name is taken"]')
  await answer('OK')
  await backend.fault({ path: create, drop: true })
  await press('Add')
  await answer('OK')
  await expect(field('Promo code')).toHaveValue('JAM10')

  // People don't wait for a slow save. It is in the list once it is done, and no dialog comes up there.
  await backend.fault({ path: create, held: true })
  await press('Add')
  await press('Cancel')
  await expect(button(/^Fjellbrook/)).toBeVisible()
  await backend.release()
  await dragRow(page, offer, button(/^Savorine/))
  await expect(page.getByText('Promotion order is updated')).toBeVisible()
  await refreshHome()
  await expect(code).toBeVisible()
  expect(
    await page
      .getByRole('button', { name: /^Copy the promo code/ })
      .first()
      .getAttribute('aria-label'),
  ).toBe('Copy the promo code JAM10')

  await tab('My profile')
  await offer.click()
  await toggle('Promo code needed').click()
  await field('Promo description').fill('Two jars')
  await press('Update')
  await expect(page.getByText('Promotion has been updated')).toBeVisible()
  await press('Back to Promotions')
  await refreshHome()
  await expect(page.getByText('Two jars')).toBeVisible()
  await expect(code).toHaveCount(0)

  await tab('My profile')
  await offer.click()
  await press('Delete')
  await answer('Delete')
  await expect(page.getByText('Promotion has been removed')).toBeVisible()
  await press('Add another Promotion')
  await expect(field('Promo name')).toHaveValue('')
  await press('Cancel')
  await expect(button(/^Fjellbrook/)).toBeVisible()
  await expect(offer).toHaveCount(0)
  await refreshHome()
  await expect(page.getByText('Two jars')).toHaveCount(0)
})

test('the deal of the day changes, and a product comes to the front of the shop', async ({
  page,
  backend,
}) => {
  const spotlight = '/catalog/navigation/brands/spotlight'
  const save = '/admin/brand/spotlight/update'
  const { button, alert, press, field, toggle, answer, tab, refreshHome } = controls(page)
  await backend.fault({ path: spotlight, status: 500 })
  await openMarketing(page, backend, ADMIN, 'Admin Panel')

  // Without the related brands, a save would take them away.
  await press('Spotlight Brand')
  await expect(button('Update')).toBeDisabled()
  await press('Try again')
  await field('Promo detail').fill('Half price today')
  await backend.fault({ path: save, json: { error: 'Locked' } })
  await press('Update')
  await expect(alert).toContainText('{"error":"Locked"}')
  await answer('OK')
  await press('Update')
  await expect(page.getByText('Spotlight brand has been updated')).toBeVisible()
  const [, { form } = {}] = await backend.requests(save)
  expect(Object.fromEntries(form ?? []).relatedBrands).toMatch(/^\d+, \d+$/)
  await press('Back to Marketing')
  await tab('Home')
  await expect(page.getByText('Half price today')).toBeVisible()

  await tab('My profile')
  await press('Sellable Products')
  await page.getByPlaceholder('Search for products').fill('oat')
  const found = button(/Oat/).first()
  const name = (await found.textContent()) ?? ''
  await found.click()
  await toggle('Show in Listing').click()
  await expect(toggle('Sellable')).toBeChecked()
  await field('Shopping link').fill('https://shop.example/oats')
  await press('Save')
  await press('View Sellable Products List')
  await press('Cancel')

  const rows = page.getByRole('button', { name: /\w/ })
  await dragRow(page, button(name), rows.first())
  await expect(page.getByText('Sellable products order is updated')).toBeVisible()
  await refreshHome()
  await expect(button(name)).toBeVisible()
})
