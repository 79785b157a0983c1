/*
 * Checks the suggestions under the search field: which texts are sent for them, where a pressed
 * one leads and what happens when answers are slow or fail. The tests type as a person would and
 * read the terms back from the requests that the backend received. Held answers let a test type on
 * or leave the page first and release the old answer afterwards. The short pauses that follow give
 * such an answer the chance to change something it should leave alone.
 */
import type { Page } from '@playwright/test'
import {
  type Backend,
  button,
  expect,
  field,
  loggedEvents,
  openSignedIn,
  openTab,
  press,
  test,
} from './journey'

const SUGGESTIONS = '/catalog/search/typeahead'

const searchField = (page: Page) => field(page, 'Search for anything...')

const openSearch = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await openTab(page, 'Search')
}

/**
 * Gives the terms as sent, in order and with repeats, so that a comparison shows a superfluous
 * request as well as a missing one.
 */
const termsSentTo = async (backend: Backend, path: string) =>
  (await backend.requests(path)).map(({ json }) => (json as { term: string }).term)

test('ingredients, brands, categories and stores are suggested, and each leads on', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend)
  // Five separate key presses. The check at the end finds one request for the finished word, so
  // the partial texts must not have been sent.
  await searchField(page).pressSequentially('Honey')
  await press(page, 'Honey')
  await expect(page.getByRole('dialog').getByText('Sweet, but as bees made it.')).toBeVisible()
  await page.keyboard.press('Escape')

  await press(page, 'Show more')
  for (const name of ['Nibblewick', 'Honey & Syrup']) {
    await press(page, name)
    await expect(page.getByRole('heading', { name })).toBeVisible()
    await press(page, 'Go back')
  }

  await searchField(page).fill('marlow')
  await press(page, 'Marlow Market')
  await expect(page.getByRole('tab', { name: 'Products by aisle' })).toBeVisible()
  // The field was filled with a capital letter, but the term goes out in lower case. Visiting the
  // pages and coming back has added no request.
  expect(await termsSentTo(backend, SUGGESTIONS)).toEqual(['honey', 'marlow'])
})

test('the last text has its suggestions, however slow the one before, and a chosen one is searched', async ({
  page,
  backend,
}) => {
  await backend.fault({ path: SUGGESTIONS, held: true })
  await openSearch(page, backend)
  const slowAnswer = page.waitForResponse(`**${SUGGESTIONS}`)
  await searchField(page).pressSequentially('yog')
  // The first text must have been sent before it is replaced. Otherwise there would be no slow
  // answer to compete with the next one.
  await expect.poll(() => termsSentTo(backend, SUGGESTIONS)).toEqual(['yog'])
  await searchField(page).fill('oat milk')
  const suggestion = button(page, 'oat milk')
  // Appears while the first answer is still held, so the later text does not have to queue behind
  // the earlier one.
  await suggestion.waitFor()
  await backend.release()
  await slowAnswer
  await page.waitForTimeout(300)

  await suggestion.click()
  await expect(suggestion).toBeHidden()
  await searchField(page).click()
  await press(page, 'Search')
  const searches = (await loggedEvents(page)).filter(({ name }) => name === 'product_search')
  const params = { query: 'oat milk', searchType: 'search', userId: 200101, timestamp: expect.any(Date) }
  // The pressed suggestion counts as one search and the Search button as another. Both carry the
  // same query, so the suggestion must have put its text into the field.
  expect(searches.map(event => event.params)).toEqual([params, params])
})

test('a pressed suggestion shows that its page is on the way, and says if it does not come', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend)
  await searchField(page).pressSequentially('marlow')
  // Held and failing together: the request stays open until the release and only then ends with
  // status 500. That leaves time to see the loader first.
  await backend.fault({ path: '/catalog/navigation/brands/*', held: true, status: 500 })
  await press(page, 'Marlow Market')
  const loader = page.getByRole('progressbar', { name: 'Loading' })
  await expect(loader).toBeVisible()
  await backend.release()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(loader).toBeHidden()
})

test('a suggested page that loads slowly leaves people where they have gone meanwhile', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend)
  await searchField(page).pressSequentially('marlow')
  await backend.fault({ path: '/catalog/navigation/brands/*', held: true })
  // Set up before the press, because a response that arrives before anyone waits for it would be
  // missed.
  const answer = page.waitForResponse('**/catalog/navigation/brands/*')
  await press(page, 'Marlow Market')
  const home = page.getByRole('tab', { name: 'Home' })
  await home.click()
  await backend.release()
  await answer
  // The answer has reached the browser by now, but the app may not have acted on it. A late jump
  // to the store would happen within this pause.
  await page.waitForTimeout(300)
  await expect(home).toHaveAttribute('aria-selected', 'true')
})
