/*
 * Follows shoppers through a store: from its aisles to a product and back, through a search in the
 * store, and to its videos. The tests look at the screen and also at the bodies of the search
 * requests, which reveal repeated or needless calls. Faults on the search path delay or fail
 * single answers, to show that the screen keeps its last good state.
 */
import { button, expect, field, loggedEvents, openSignedIn, openTab, press, test } from './journey'

const SHOPPER = 'shopper@home.example'
const SEARCH = '/catalog/navigation/store/product/search'

test('shoppers go from an aisle to a product, and find their place again', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await page.getByRole('link', { name: 'See all: Shop Your Favorite Stores' }).click()
  await press(page, 'Marlow Market')

  const lastAisle = page.getByRole('heading', { name: 'Home & Pets' })
  await lastAisle.scrollIntoViewIfNeeded()
  // The position is taken after scrolling and compared once more at the end, so the list must
  // return to the very same scroll offset and not merely show the heading.
  const place = await lastAisle.boundingBox()
  await page.getByRole('link', { name: 'See all: Home & Pets' }).click()
  await page.getByRole('link', { name: 'See all: Household' }).click()
  await page.getByRole('switch', { name: 'Tovin Approved' }).click()
  await expect(button(page, 'Ocean Burst Detergent')).toBeHidden()

  await press(page, 'Free & Clear Detergent')
  await press(page, 'Go back')
  await expect(page.getByRole('switch', { name: 'Tovin Approved' })).toBeChecked()
  await press(page, 'Back to all aisles')
  await expect(lastAisle).toBeInViewport()
  expect(await lastAisle.boundingBox()).toEqual(place)

  const asked = { from: 0, storeNames: ['marlow market'], withRefinedStatuses: true }
  const household = { ...asked, categoryNames: ['Household'], isAggregatedResults: false }
  // Three searches in this order are all that may be sent: the aisle with its two categories
  // together, Household alone with 16 products, and up to 100 once the approved filter is on.
  // Coming back from the product and returning to the aisles must add none.
  expect((await backend.requests(SEARCH)).map(({ json }) => json)).toEqual([
    {
      ...asked,
      categoryNames: ['household', 'pet food'],
      isAggregatedResults: true,
      approvedOnly: false,
      isApprovedOnly: false,
    },
    { ...household, size: 16, approvedOnly: false, isApprovedOnly: false },
    { ...household, size: 100, approvedOnly: true, isApprovedOnly: true },
  ])
})

test('an aisle that cannot be loaded leaves people where they are', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await page.getByRole('link', { name: 'See all: Shop Your Favorite Stores' }).click()
  await press(page, 'Marlow Market')
  await page.getByRole('link', { name: 'See all: Dairy & Eggs' }).click()
  const yogurts = page.getByRole('link', { name: 'See all: Yogurt' })
  // The aisle has to be complete before the fault is set, or its own search would use up the
  // single failure.
  await yogurts.waitFor()
  await backend.fault({ path: SEARCH, times: 1, status: 500, json: {} })
  await yogurts.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Dairy & Eggs' })).toBeVisible()
  await yogurts.click()
  await expect(page.getByRole('switch', { name: 'Tovin Approved' })).toBeVisible()
})

test('a search in a store shows what was asked for last', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await page.getByRole('link', { name: 'See all: Shop Your Favorite Stores' }).click()
  await press(page, 'Marlow Market')
  const search = field(page, 'Search Marlow Market')
  const resultsFor = (term: string) => page.getByRole('heading', { name: `Results for “${term}”` })
  const terms = async () =>
    (await backend.requests(SEARCH)).map(({ json }) => (json as { term: string }).term)

  // The answer for milk is held back while the one for yogurt arrives. Released afterwards, the
  // older answer must not replace the newer results.
  await backend.fault({ path: SEARCH, held: true })
  // Typed key by key, the word still has to arrive as one request, so the search waits for a pause
  // in typing.
  await search.pressSequentially('milk')
  await expect.poll(terms).toEqual(['milk'])
  await search.fill('yogurt')
  await expect(resultsFor('yogurt')).toBeVisible()
  await backend.release()
  await page.waitForTimeout(300)
  await expect(resultsFor('yogurt')).toBeVisible()

  await backend.fault({ path: SEARCH, times: 1, status: 500, json: {} })
  await search.fill('kefir')
  await expect.poll(terms).toEqual(['milk', 'yogurt', 'kefir'])
  // A failed search leaves the previous results standing; pressing Search then asks for the same
  // word again.
  await expect(resultsFor('yogurt')).toBeVisible()
  await press(page, 'Search')
  await expect(resultsFor('kefir')).toBeVisible()

  await press(page, 'Cancel')
  await expect(resultsFor('kefir')).toBeHidden()
  await expect(page.getByRole('tab', { name: 'Products by aisle' })).toBeVisible()
})

test('a guest finds the favorite stores first, and their videos', async ({ page, backend }) => {
  const answers = [{ type: 'store', options: [{ id: '100004' }] }]
  await openSignedIn(page, backend, undefined, '/', { '@onBoardingAnswers': JSON.stringify(answers) })
  await page.getByRole('link', { name: 'See all: Shop Your Favorite Stores' }).click()
  // The pattern narrows the list to two stores and the filter drops hidden copies, so the first
  // match tells which of the two is placed ahead.
  const grid = button(page, /^(Barrow & Barn|Corner & Crate)$/).filter({ visible: true })
  await expect(grid.first()).toHaveAccessibleName('Barrow & Barn')

  await grid.first().click()
  await openTab(page, 'Store videos')
  // Listening starts before the click, since the new window may open before the click has
  // returned.
  const opened = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'A Walk Through Barrow & Barn' }).click()
  await opened
  expect(await loggedEvents(page)).toContainEqual({
    name: 'store_video_play',
    params: { video: 'A Walk Through Barrow & Barn', store: 'Barrow & Barn' },
  })
})
