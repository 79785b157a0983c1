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
  openMenu,
  openSignedIn,
  press,
  test,
} from './journey'

/** A closing picker keeps the keyboard and shows its rows until it has slid away. */
const pickerIsGone = (page: Page) => expect(page.getByRole('dialog')).toHaveCount(0)

/** Opens a push message that leads shoppers to all brands. */
const openAllBrands = (page: Page) =>
  page.evaluate(data => globalThis.dudovadizivadPush?.openMessage?.({ data }), {
    screen: 'App.Explore.BrandScreen',
  })

// Long journeys, on a machine that may be busy with others.
test.beforeEach(() => test.slow())

test('a brand made for a product comes back set on it, and is featured where it was dragged', async ({
  page,
  backend,
}) => {
  const create = { path: '/admin/brand/create', times: 1 }
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products', 'Search/Edit/Approve')
  await field(page, 'Search for products').fill('plain yogurt')
  await press(page, /^Plain Yogurt, 3 Pack/)
  await press(page, /^Brand,/)
  await field(page, 'search').fill('quill')
  await press(page, 'Add')
  await pickerIsGone(page)

  await page.getByRole('switch', { name: 'High Priority' }).click()
  await press(page, 'Add Priority Tags')
  const typed = await fillAll(page, { 'Brand name': 'Quillfeather' })
  await backend.fault({ ...create, json: { error: 'taken', messages: ['This name is taken'] } })
  await press(page, 'Add')
  await expectAlert(page, '["This name is taken"]')
  await backend.fault({ ...create, drop: true })
  await press(page, 'Add')
  await expectAlert(page, 'Error')
  await expect(field(page, 'Brand name')).toHaveValue('Quillfeather')
  await backend.fault({ ...create, held: true })
  await press(page, 'Add')
  await expect(button(page, 'Add')).toBeDisabled()
  await backend.release()
  await press(page, 'Set to product and go back')
  await expectSent(backend, create.path, typed)
  await expect(button(page, 'Brand, Quillfeather')).toBeVisible()
  await press(page, 'Save')
  await press(page, 'Back to Admin Panel')

  await press(page, 'Marketing')
  await press(page, 'Featured Brands')
  await button(page, 'Savorine').waitFor()
  await press(page, 'Add')
  await field(page, 'search').fill('quill')
  await press(page, 'Quillfeather')
  await expect(page.getByText('Featured brands are updated')).toBeVisible()
  await pickerIsGone(page)
  await dragRow(page, button(page, 'Quillfeather'), button(page, 'Savorine'))
  await expect(page.getByText('Brand order is updated')).toBeVisible()

  await openAllBrands(page)
  await expect(page.getByRole('heading', { name: 'Brands', exact: true })).toBeVisible()
  const firstBrand = button(page, /^(Quillfeather|Savorine)$/).first()
  await expect(firstBrand).toHaveText('Quillfeather')
  await firstBrand.click()
  await expect(button(page, /^Plain Yogurt, 3 Pack/)).toBeVisible()
})

test('two spellings of a brand become one, and the products carry the one that stays', async ({
  page,
  backend,
}) => {
  const combine = async () => {
    await press(page, 'Combine')
    await press(page.getByRole('dialog'), 'Combine')
  }
  await openTool(page, backend, 'promoted@work.example', 'Brand Search')
  await field(page, 'Search for brands').fill('oven')
  await press(page, 'Combine brands')
  await press(page, 'Oven Lore')
  await combine()
  await expect(page.getByText('Please select a replacement brand')).toBeVisible()

  // Another search keeps the choice, and so does a lost save.
  await field(page, 'Search for brands').fill('ovenl')
  await press(page, 'Ovenlore')
  await backend.fault({ path: '/promoteddataentry/brands/delete', times: 1, drop: true })
  await combine()
  await press(page, 'Combine brands')
  await combine()
  await press(page, 'Go to Search')
  await field(page, 'Search for brands').fill('oven')
  await expect(button(page, 'Ovenlore')).toBeVisible()
  await expect(button(page, 'Oven Lore')).toHaveCount(0)

  await openAllBrands(page)
  await press(page, 'Ovenlore')
  await field(page, 'Search Products').fill('tagliatelle')
  await press(page, 'Egg Tagliatelle')
  await expect(page.getByRole('link', { name: 'Ovenlore' })).toBeVisible()
})
