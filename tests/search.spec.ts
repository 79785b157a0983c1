/*
 * Checks the product search from the typed term to the grid, the filters, the failures and the
 * logged events. A search is entered through the field, and a test then compares what the page
 * shows with what the backend received. The grid is read by scrolling, because its products cannot
 * all be seen at once. Several tests rest on the exact list of requests, so a search that is sent
 * needlessly fails them just as one that is missing.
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

const SHOPPER = 'shopper@home.example'
const SEARCH = '/catalog/search'

const resultFor = (page: Page, term: string) => page.getByRole('heading', { name: `Result for ${term}` })

const search = async (page: Page, term: string) => {
  const input = field(page, 'Search for anything...')
  await input.fill(term)
  await input.press('Enter')
}
/**
 * Without an email the page opens for a guest, which the last test relies on.
 */
const openSearch = async (page: Page, backend: Backend, email?: string) => {
  await openSignedIn(page, backend, email)
  await openTab(page, 'Search')
}

const sentSearches = async (backend: Backend) =>
  (await backend.requests(SEARCH)).map(({ json }) => json as Record<string, unknown>)
/**
 * Keeps the order in which the events were logged, also across different names, so that one
 * comparison covers their sequence.
 */
const eventsOf = async (page: Page, ...names: string[]) =>
  (await loggedEvents(page)).filter(({ name }) => names.includes(name))

/** The products that can be seen, with their places in the whole grid. */
const shownProducts = (page: Page) =>
  page.evaluate(() => {
    // Finds the grid by its shape: the first block whose content is more than five times as high
    // as its visible part. With 600 px in view the content must exceed 3000 px, so a short list is
    // not found.
    const grid = [...document.querySelectorAll('div')].find(
      ({ clientHeight, scrollHeight }) => clientHeight > 0 && scrollHeight > 5 * clientHeight,
    )
    // Nothing is found until the products are laid out. An empty list lets the caller simply try
    // again.
    if (!grid) return []
    const { top, bottom } = grid.getBoundingClientRect()
    // Every product also has a button for favorites, which is left out by the end of its label.
    // Buttons outside the visible part of the grid are dropped too.
    return [...grid.querySelectorAll('[role=button]')]
      .map(element => ({ name: element.getAttribute('aria-label'), box: element.getBoundingClientRect() }))
      .filter(({ name, box }) => !name?.endsWith('favorites') && box.bottom > top && box.top < bottom)
      .map(({ name, box }) => ({ name, y: Math.round(box.top - top + grid.scrollTop), x: box.left }))
  })

test('a hundred products scroll by, and one that was opened leads back to its place', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend, SHOPPER)
  // Waits from before the search is sent. The names in this answer are the order that the grid is
  // held to.
  const answer = page.waitForResponse(`**${SEARCH}`)
  await search(page, 'milk')
  const { results } = (await (await answer).json()) as { results: { id: string; name: string }[] }
  await resultFor(page, 'milk').waitFor()

  // The key is the place in the grid, so a product met again after a short scroll counts once. The
  // place does not move with scrolling: a button 240 px below the top edge after 1200 px of
  // scrolling is at 1440.
  const places = new Map<string, Awaited<ReturnType<typeof shownProducts>>[number]>()
  // The wheel acts on what lies under the pointer, so the pointer has to be over the grid first.
  await page.mouse.move(200, 500)
  // Each try collects what is visible, scrolls on by 400 px and fails until there are 100 places.
  // More than 100 would never pass, so a row that shifts while scrolling is noticed as well.
  await expect(async () => {
    for (const product of await shownProducts(page)) places.set(`${product.y} ${product.x}`, product)
    await page.mouse.wheel(0, 400)
    expect(places.size).toBe(100)
  }).toPass({ intervals: [100] })
  const seen = [...places.values()].sort((one, other) => one.y - other.y || one.x - other.x)
  expect(seen.map(({ name }) => name)).toEqual(results.map(({ name }) => name))
  // Compares each product with the one two places before it, the one above it in a grid of two
  // columns. Tops at 0, 0, 300, 300 and 600 give 300 three times, and one distinct value means
  // that all rows are equally high.
  const rowHeights = seen.slice(2).map(({ y }, index) => y - (seen[index]?.y ?? 0))
  expect(new Set(rowHeights).size).toBe(1)

  const last = button(page, results[99]?.name ?? '')
  await expect(last).toBeInViewport({ ratio: 0.5 })
  await expect(last).toHaveAccessibleDescription(/Approved|Under Review/)
  const place = await last.boundingBox()
  await last.click()
  await press(page, 'Go back')
  // The same position on the screen means that the grid is back at its old scroll offset and not
  // merely that the product exists.
  await expect.poll(() => last.boundingBox()).toEqual(place)

  const userId = expect.any(Number)
  expect(await eventsOf(page, 'search_result_view', 'product_selected')).toEqual([
    {
      name: 'search_result_view',
      params: {
        resultDisplayed: 100,
        timestamp: expect.any(Date),
        filterUsed: 'NaN',
        userId,
        query: 'milk',
      },
    },
    {
      name: 'product_selected',
      params: {
        selectedProductId: results[99]?.id,
        timestamp: expect.any(String),
        productCategory: null,
        source: null,
        userId,
      },
    },
  ])
})

test('every filter narrows what was found, until the facets are reset', async ({ page, backend }) => {
  await openSearch(page, backend, SHOPPER)
  await search(page, 'milk')
  await expect(button(page, 'Reset Filters')).toBeDisabled()

  // Matches only the beginning, so the same chip is found with and without its count, as Brand and
  // as Brand (1).
  const chip = (facet: string) => button(page, new RegExp(`^${facet}`))
  let last = 'Ingredient'
  for (const [facet, title, item] of [
    ['Category', 'Filter by Category', /^Plant Milk/],
    ['Allergens', 'Filter out Allergens', 'Tree Nuts'],
    ['Brand', 'Filter by Brand', /^Tansy & Thorn/],
    ['Ingredient', 'Filter by Ingredient', /^Sea Salt/],
  ] as const) {
    // A sheet that is still closing takes no other facet.
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await page.waitForTimeout(500)
    // From chip to chip, with the sheet open.
    await chip(last).click()
    await chip(facet).click()
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    await page.getByRole('checkbox', { name: item }).click()
    await press(page, 'Apply')
    await expect(chip(facet)).toHaveText(`${facet} (1)`)
    last = facet
  }
  await press(page, 'Select status')
  await page.getByRole('checkbox', { name: 'Almost Tovin Approved' }).click()
  await page.keyboard.press('Escape')
  // The four facets and this status together leave no product.
  await expect(page.getByRole('heading', { name: 'No Result' })).toBeVisible()
  await press(page, 'Reset Filters')
  await expect(button(page, 'Chocolate Milk')).toBeVisible()
  await expect(chip('Brand')).toHaveText('Brand')

  const shown = (await eventsOf(page, 'search_result_view')).map(({ params }) => params)
  // All 100 come first, then 21, 12, 6 and 3 as each facet is added. The last 21 is what the
  // status alone leaves after the reset. The search without a result logs no such view, so it has
  // no entry.
  expect(shown).toMatchObject([100, 21, 12, 6, 3, 21].map(resultDisplayed => ({ resultDisplayed })))
  const asked = {
    type: 'productsWithAggregations',
    term: 'milk',
    approvalStatuses: ['almost_approved'],
    size: 100,
    enableAlmostApproved: true,
  }
  // The second request must equal the common part exactly. Reset Filters thus removes the four
  // facets but keeps the chosen status.
  expect((await sentSearches(backend)).slice(-2)).toEqual([
    {
      ...asked,
      categoryNames: ['Plant Milk'],
      allergenIngredientsIds: expect.any(Array),
      brandNames: ['Tansy & Thorn'],
      ingredientNames: ['Sea Salt'],
    },
    asked,
  ])
})

test('a search that fails says so, and leaves what shows', async ({ page, backend }) => {
  await openSearch(page, backend, SHOPPER)
  const failure = page.getByText('Something went wrong')

  await backend.fault({ path: SEARCH, times: 1, status: 500, json: {} })
  await search(page, 'milk')
  await expect(failure).toBeVisible()
  await press(page, 'Try again')
  await expect(button(page, 'Whole Milk')).toBeVisible()

  // The first message has to be gone, or the next check could be satisfied by it and not by the
  // new failure.
  await expect(failure).toBeHidden()
  await backend.fault({ path: SEARCH, times: 1, status: 500, json: {} })
  await search(page, 'bread')
  await expect(failure).toBeVisible()
  // The heading still names milk although bread was asked for, because it belongs to the products
  // that are showing.
  await expect(resultFor(page, 'milk')).toBeVisible()
  await expect(button(page, 'Whole Milk')).toBeVisible()
})

test('the last search wins, and one for too little or for what shows is not sent', async ({
  page,
  backend,
}) => {
  await openSearch(page, backend, SHOPPER)
  // Two letters are too few and blanks do not count, so only the third term leads to a request.
  for (const term of ['mi', '    ', 'milk']) await search(page, term)
  await resultFor(page, 'milk').waitFor()
  // These results are already showing, so this repeat does not appear among the requests below.
  await search(page, 'milk')

  await backend.fault({ path: SEARCH, held: true })
  await search(page, 'bread')
  await search(page, 'milk')
  // Milk is sent again here although it is still what shows, because the search for bread is under
  // way and would replace it. All three requests have to be out before the answers are released.
  await expect.poll(async () => (await sentSearches(backend)).length).toBe(3)
  await backend.release()
  await page.waitForTimeout(300)
  await expect(resultFor(page, 'milk')).toBeVisible()

  await search(page, 'Moonrock')
  await expect(page.getByRole('heading', { name: 'No Result' })).toBeVisible()
  // The term goes to the server in lower case, while the logged event keeps the spelling that was
  // typed.
  expect((await sentSearches(backend)).map(({ term }) => term)).toEqual(['milk', 'bread', 'milk', 'moonrock'])
  expect(await eventsOf(page, 'search_result_not_found')).toEqual([
    { name: 'search_result_not_found', params: { query: 'Moonrock', userId: expect.any(Number) } },
  ])
})

test('a guest is asked to sign up for a heart', async ({ page, backend }) => {
  await openSearch(page, backend)
  await search(page, 'milk')
  await button(page, 'Add to favorites').first().click()
  await expect(page.getByRole('dialog', { name: 'My Lists' })).toBeVisible()
  await expect
    .poll(() => eventsOf(page, 'sign_up_popup_view'))
    .toMatchObject([{ params: { location: 'searchResults' } }])
  await press(page, 'Sign up')
  await expect(page.getByText('Create your account')).toBeVisible()
})
