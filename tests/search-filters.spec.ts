/*
 * Checks the filter sheets of the product search: when a tick takes effect, what is sent for it,
 * and what is left after a failure. The tests start from the results for milk and then compare the
 * chips above the products with the body of the latest search request. Facets such as the category
 * wait for Apply, while the approval status is sent as soon as it is ticked. Faults in the backend
 * make answers fail or hold them back, so that the state before an answer can be seen as well.
 */
import type { Page } from '@playwright/test'
import { type Backend, button, expect, field, openSignedIn, openTab, press, test } from './journey'

/**
 * A string name matches any part of the label, whatever its case, so a label may carry more text
 * than the name given here.
 */
const item = (page: Page, name: string) => page.getByRole('checkbox', { name })
/**
 * Has to be exact, because the status list also offers Almost Tovin Approved, which contains this
 * name.
 */
const approved = (page: Page) => page.getByRole('checkbox', { name: 'Tovin Approved', exact: true })

const openResults = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await openTab(page, 'Search')
  await page.getByRole('textbox').fill('milk')
  await page.getByRole('textbox').press('Enter')
  // The chip appears with the results. Waiting for it keeps the next step from running before the
  // first search is answered.
  await expect(button(page, 'Ingredient')).toBeVisible()
}

/**
 * Gives undefined when nothing has been searched yet. It reads the requests received so far, so
 * the page should first show the result of the step in question.
 */
const lastSearch = async (backend: Backend) => (await backend.requests('/catalog/search')).at(-1)?.json

test('ticks narrow a search once they are applied, and can be taken back', async ({ page, backend }) => {
  await openResults(page, backend)
  await press(page, 'Ingredient')
  // Typed in capitals to show that case does not matter: Cane Sugar stays in the list and Milk
  // leaves it.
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
  // The tick on Cane Sugar was left without Apply when the category was opened, so it must not
  // travel along with the two categories.
  expect(await lastSearch(backend)).not.toHaveProperty('ingredientNames')

  await press(page, 'Category (2)')
  // The sheet has just been opened and nothing in it has changed, so there is nothing to apply.
  // After Clear all the button is there to press.
  await expect(button(page, 'Apply')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await press(page, 'Category (2)')
  await press(page, 'Clear all')
  await press(page, 'Apply')
  await expect(button(page, 'Category')).toBeVisible()
  // An emptied filter is left out of the request altogether and is not sent as an empty list.
  expect(await lastSearch(backend)).not.toHaveProperty('categoryNames')
})

test('a filter that fails shows as it was, like the products', async ({ page, backend }) => {
  // Only the next request to the path fails. The one after it gets a normal answer, so the same
  // step can be repeated with success.
  const failNext = (path: string) => backend.fault({ path, times: 1, status: 500, json: {} })
  const tickCheese = async () => {
    await press(page, 'Category')
    await item(page, 'Cheese').click()
    await press(page, 'Apply')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await openResults(page, backend)

  await failNext('/catalog/search')
  await press(page, 'Select status')
  await approved(page).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // The status was sent at once and the request failed, so the tick has to go back to what the
  // products on the page really reflect.
  await expect(approved(page)).not.toBeChecked()
  await page.keyboard.press('Escape')

  await failNext('/catalog/search')
  await tickCheese()
  await expect(button(page, 'Whole Milk')).toBeVisible()
  // Both halves matter: the milk products are still there, and the chip carries no count for a
  // filter that did not take effect.
  await expect(button(page, 'Category')).toBeVisible()
  await tickCheese()
  await expect(button(page, 'Sharp Cheddar')).toBeVisible()
  await failNext('/catalog/search')
  await press(page, 'Reset Filters')
  await expect(button(page, 'Sharp Cheddar')).toBeVisible()
  // The reset failed, so the cheese and its count stay. A chip without the count would claim that
  // the products are unfiltered.
  await expect(button(page, 'Category (1)')).toBeVisible()

  await press(page, 'Sharp Cheddar')
  await page.getByRole('link', { name: 'Larkenmoor' }).click()
  await expect(button(page, 'Plain Yogurt')).toBeVisible()
  // The page of a brand gets its products from another path and has its own message, so the same
  // rule is checked there separately.
  await failNext('/catalog/navigation/products/brand/*')
  await press(page, 'Select status')
  await approved(page).click()
  await expect(page.getByText('Failed to fetch products')).toBeVisible()
  await expect(approved(page)).not.toBeChecked()
  await expect(button(page, 'Vanilla Bean Yogurt')).toBeVisible()
})

test('filters chosen one after the other are all applied, however slow the answers', async ({
  page,
  backend,
}) => {
  await openResults(page, backend)
  await press(page, 'Category')
  await item(page, 'Cheese').click()
  // From here on the searches are held, so the choices below are made before the page has learnt
  // the outcome of the earlier ones.
  await backend.fault({ path: '/catalog/search', held: true })
  await press(page, 'Select status')
  await approved(page).click()
  await page.keyboard.press('Escape')
  await press(page, 'Apply')
  const search = field(page, 'Search for anything...')
  await search.fill('cream')
  await search.press('Enter')
  await expect.poll(() => lastSearch(backend)).toMatchObject({ term: 'cream' })
  const searches = (await backend.requests('/catalog/search')).map(({ json }) => json)
  const approvalStatuses = ['approved']
  // The first entry is the search for milk that opened the results, so it is cut off. The second
  // request already carries the status whose own answer is still outstanding. Fields that are not
  // listed here are not compared.
  expect(searches.slice(1)).toMatchObject([
    { approvalStatuses },
    { approvalStatuses, categoryNames: ['Cheese'] },
    { approvalStatuses, term: 'cream' },
  ])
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
  // This query must find exactly one text field, so it also shows that no other field is left
  // beside the search. The click that dismissed the sheet has to leave the focus there.
  await expect(page.getByRole('textbox')).toBeFocused()
  await press(page, 'Cancel')

  await press(page, 'Allergens')
  await expect(sheet).toBeVisible()
  const message = { screen: 'App.Explore.ProductDetails', entityId: '400001' }
  // If the page has no such hook, the optional calls do nothing, and the wait for the heading is
  // what fails.
  await page.evaluate(data => globalThis.dudovadizivadPush?.openMessage?.({ data }), message)
  await expect(page.getByRole('heading', { name: 'Plain Yogurt' })).toBeVisible()
  await expect(sheet).toHaveCount(0)
})
