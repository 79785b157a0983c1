import type { Page } from '@playwright/test'
import { type Backend, dragRow, expect, openSignedIn, test } from './journey'

const controls = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last()
  const alert = page.getByRole('alertdialog')
  return {
    button,
    alert,
    press: (name: string | RegExp) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    accept: () => alert.getByRole('button', { name: 'OK' }).click(),
    /** A message of ours leads shoppers to all brands. */
    openAllBrands: () =>
      page.evaluate(data => globalThis.dudovadizivadPush?.openMessage?.({ data }), {
        screen: 'App.Explore.BrandScreen',
      }),
  }
}

const openMenu = async (page: Page, backend: Backend, email: string, ...rows: string[]) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const row of rows) await controls(page).press(row)
}

// A few long journeys, which others may share the machine with.
test.beforeEach(() => test.slow())

test('a brand made for a product comes back set on it, and is featured where it was dragged', async ({
  page,
  backend,
}) => {
  const create = { path: '/admin/brand/create', times: 1 }
  const { button, alert, press, field, accept, openAllBrands } = controls(page)
  await openMenu(page, backend, 'admin@work.example', 'Admin Panel', 'Products', 'Search/Edit/Approve')
  await field('Search for products').fill('plain yogurt')
  await press(/^Plain Yogurt, 3 Pack/)
  await press(/^Brand,/)
  await field('search').fill('quill')
  await press('Add')

  await field('Brand name').fill('Quillfeather')
  await backend.fault({ ...create, json: { error: 'taken', messages: ['This name is taken'] } })
  await press('Add')
  await expect(alert).toContainText('["This name is taken"]')
  await accept()
  await backend.fault({ ...create, drop: true })
  await press('Add')
  await accept()
  await expect(field('Brand name')).toHaveValue('Quillfeather')
  await backend.fault({ ...create, held: true })
  await press('Add')
  await expect(button('Add')).toBeDisabled()
  await backend.release()
  await press('Set to product and go back')
  await expect(button('Brand, Quillfeather')).toBeVisible()
  await press('Save')
  await press('Back to Admin Panel')

  await press('Marketing')
  await press('Featured Brands')
  await button('Savorine').waitFor()
  await press('Add')
  await field('search').fill('quill')
  await press('Quillfeather')
  await expect(page.getByText('Featured brands are updated')).toBeVisible()
  await dragRow(page, button('Quillfeather'), button('Savorine'))
  await expect(page.getByText('Brand order is updated')).toBeVisible()

  await openAllBrands()
  await expect(page.getByRole('heading', { name: 'Brands', exact: true })).toBeVisible()
  await expect(page.getByRole('button', { name: /^(Quillfeather|Savorine)$/ }).first()).toHaveText(
    'Quillfeather',
  )
  await press('Quillfeather')
  await expect(button(/^Plain Yogurt, 3 Pack/)).toBeVisible()
})

test('two spellings of a brand become one, and the products carry the one that stays', async ({
  page,
  backend,
}) => {
  const { button, press, field, openAllBrands } = controls(page)
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Combine' })
  await openMenu(page, backend, 'promoted@work.example', 'Data Entry', 'Marketing', 'Brand Search')
  await field('Search for brands').fill('oven')
  await press('Combine brands')
  await press('Oven Lore')
  await press('Combine')
  await confirm.click()
  await expect(page.getByText('Please select a replacement brand')).toBeVisible()

  // Other searches keep the choice.
  await field('Search for brands').fill('ovenl')
  await expect(button('Oven Lore')).toHaveCount(0)
  await press('Ovenlore')
  await backend.fault({ path: '/promoteddataentry/brands/delete', times: 1, drop: true })
  await press('Combine')
  await confirm.click()
  await press('Combine brands')
  await press('Combine')
  await expect(page.getByRole('dialog')).toContainText('- Oven Lore')
  await confirm.click()
  await press('Go to Search')
  await field('Search for brands').fill('oven')
  await expect(button('Ovenlore')).toBeVisible()
  await expect(button('Oven Lore')).toHaveCount(0)

  await openAllBrands()
  await press('Ovenlore')
  await field('Search Products').fill('tagliatelle')
  await press('Egg Tagliatelle')
  await expect(page.getByRole('link', { name: 'Ovenlore' })).toBeVisible()
})
