import type { Page } from '@playwright/test'
import { type Backend, button, expect, field, openSignedIn, openTab, press, test } from './journey'

const item = (page: Page, name: string) => page.getByRole('checkbox', { name })

const openResults = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await openTab(page, 'Search')
  await page.getByRole('textbox').fill('milk')
  await page.getByRole('textbox').press('Enter')
  await expect(button(page, 'Ingredient')).toBeVisible()
}

const lastSearch = async (backend: Backend) => (await backend.requests('/catalog/search')).at(-1)?.json

test('ticks narrow a search once they are applied, and can be taken back', async ({ page, backend }) => {
  await openResults(page, backend)
  await press(page, 'Ingredient')
  await field(page, 'Search for Ingredient names').fill('SUGAR')
  await expect(item(page, 'Milk')).toHaveCount(0)
  await item(page, 'Cane Sugar').click()

  // Choices that were not applied are forgotten.
  await press(page, 'Category')
  await expect(item(page, 'Cheese')).toBeVisible()
  await item(page, 'Cheese').click()
  await item(page, 'Yogurt').click()
  await press(page, 'Apply')
  await expect(button(page, 'Category (2)')).toBeVisible()
  expect(await lastSearch(backend)).toMatchObject({ categoryNames: ['Cheese', 'Yogurt'] })
  expect(await lastSearch(backend)).not.toHaveProperty('ingredientNames')

  await press(page, 'Category (2)')
  await expect(button(page, 'Apply')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await press(page, 'Category (2)')
  await press(page, 'Clear all')
  await press(page, 'Apply')
  await expect(button(page, 'Category')).toBeVisible()
  expect(await lastSearch(backend)).not.toHaveProperty('categoryNames')
})

test('the sheet gives way to the search field, and to a page that a message opens', async ({
  page,
  backend,
}) => {
  const sheet = page.getByRole('dialog', { name: 'Filter out Allergens' })
  await openResults(page, backend)
  await press(page, 'Allergens')
  await expect(sheet).toBeVisible()
  await page.getByRole('textbox').first().click()
  await expect(sheet).toHaveCount(0)
  await expect(page.getByRole('textbox')).toBeFocused()
  await press(page, 'Cancel')

  await press(page, 'Allergens')
  await expect(sheet).toBeVisible()
  const message = { screen: 'App.Explore.ProductDetails', entityId: '400001' }
  await page.evaluate(data => globalThis.dudovadizivadPush?.openMessage?.({ data }), message)
  await expect(page.getByRole('heading', { name: 'Plain Yogurt' })).toBeVisible()
  await expect(sheet).toHaveCount(0)
})
