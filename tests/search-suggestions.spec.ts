import type { Page } from '@playwright/test'
import { type Backend, expect, loggedEvents, openSignedIn, test } from './journey'

const SUGGESTIONS = '/catalog/search/typeahead'

const field = (page: Page) => page.getByRole('textbox', { name: 'Search for anything...' })
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const openSearch = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await page.getByRole('tab', { name: 'Search' }).click()
}

const termsSentTo = async (backend: Backend, path: string) =>
  (await backend.requests(path)).map(({ json }) => (json as { term: string }).term)

test('ingredients, brands, categories and stores are suggested, and each leads on', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend)
  await field(page).pressSequentially('Honey')
  await button(page, 'Honey').click()
  await expect(page.getByText('Sweet, but as bees made it.')).toBeVisible()
  await page.keyboard.press('Escape')

  await button(page, 'Show more').click()
  for (const name of ['Nibblewick', 'Honey & Syrup']) {
    await button(page, name).click()
    await expect(page.getByRole('heading', { name })).toBeVisible()
    await button(page, 'Go back').click()
  }

  await field(page).fill('marlow')
  await button(page, 'Marlow Market').click()
  await expect(page.getByRole('tab', { name: 'Products by aisle' })).toBeVisible()
  expect(await termsSentTo(backend, SUGGESTIONS)).toEqual(['honey', 'marlow'])
})

test('the last text has its suggestions, however slow the one before, and a chosen one is searched', async ({
  page,
  backend,
}) => {
  await backend.fault({ path: SUGGESTIONS, held: true })
  await openSearch(page, backend)
  const slowAnswer = page.waitForResponse(`**${SUGGESTIONS}`)
  await field(page).pressSequentially('yog')
  await expect.poll(() => termsSentTo(backend, SUGGESTIONS)).toEqual(['yog'])
  await field(page).fill('oat milk')
  const suggestion = button(page, 'oat milk')
  await suggestion.waitFor()
  await backend.release()
  await slowAnswer
  await page.waitForTimeout(300)

  await suggestion.click()
  await expect(suggestion).toBeHidden()
  await field(page).click()
  await button(page, 'Search').click()
  const searches = (await loggedEvents(page)).filter(({ name }) => name === 'product_search')
  const params = { query: 'oat milk', searchType: 'search', userId: 200101, timestamp: expect.any(Date) }
  expect(searches.map(event => event.params)).toEqual([params, params])
})

test('a suggested page that loads slowly leaves people where they have gone meanwhile', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend)
  await field(page).pressSequentially('marlow')
  await backend.fault({ path: '/catalog/navigation/brands/*', held: true })
  const answer = page.waitForResponse('**/catalog/navigation/brands/*')
  await button(page, 'Marlow Market').click()
  const home = page.getByRole('tab', { name: 'Home' })
  await home.click()
  await backend.release()
  await answer
  await page.waitForTimeout(300)
  await expect(home).toHaveAttribute('aria-selected', 'true')
})
