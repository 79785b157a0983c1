import type { Page } from '@playwright/test'
import { button, expect, loggedEvents, openSignedIn, openTab, press, test } from './journey'

const headings = (page: Page) => page.getByRole('heading').allTextContents()
const lastScreen = async (page: Page) =>
  (await loggedEvents(page)).findLast(({ name }) => name === 'screen_viewed')?.params

const GUIDE = '/catalog/navigation/shoppingGuide'

test('the home shows the catalogue, leads into it and keeps its place', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await expect
    .poll(() => headings(page))
    .toEqual([
      'Today’s Hot Deal',
      'Have allergens?',
      'Tovin’s Shopping Lists By Store',
      'Tovin’s Shopping Lists',
      'Current Promos',
      'Shop Smart by Aisle',
      'Shop Savorine',
      'Shop Your Favorite Stores',
    ])

  const store = button(page, 'Greenlamp Foods').last()
  await store.click()
  await expect.poll(() => lastScreen(page)).toMatchObject({ screen_name: 'StoreDetails' })
  await page.goBack()
  await expect(store).toBeInViewport()
})

test('a guest needs an account for the history, the lists and the hearts', async ({ page, backend }) => {
  await openSignedIn(page, backend)
  for (const [name, title] of [
    ['Open scan history', 'Scan History'],
    ['Open favorites', 'My Lists'],
    ['Add to favorites', 'My Lists'],
  ] as const) {
    await button(page, name).first().click()
    await expect(page.getByRole('dialog', { name: title })).toBeVisible()
    await press(page, 'Not now, thanks!')
  }
  await press(page, 'Open favorites')
  await press(page, 'Sign up')
  await expect(page.getByText('Create your account')).toBeVisible()
})

test('a guest finds the stores from the quiz first', async ({ page, backend }) => {
  const answers = [{ id: 1, type: 'store', options: [{ id: '100008' }] }]
  await openSignedIn(page, backend, undefined, '/', { '@onBoardingAnswers': JSON.stringify(answers) })
  const stores = button(page, /^(Corner & Crate|Penny Larder)$/)
  await stores.first().waitFor()
  await expect
    .poll(async () => (await stores.allTextContents()).slice(-2))
    .toEqual(['Penny Larder', 'Corner & Crate'])
})

test('the banner leads to the own allergens, and stays away once it was closed', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await press(page, 'Select Now')
  await expect(page.getByRole('heading', { name: 'Update Allergens' })).toBeVisible()
  await openTab(page, 'Home')
  await press(page, 'Close')
  await page.reload()
  await page.getByText('Today’s Hot Deal').waitFor()
  await expect(page.getByText('Have allergens?')).toHaveCount(0)
})

test('an empty home loads again when somebody returns to it, and when the connection does', async ({
  page,
  backend,
}) => {
  await backend.fault({ path: GUIDE, status: 500, times: 2 })
  await openSignedIn(page, backend)
  await button(page, 'Try again').waitFor()
  await openTab(page, 'Search')
  await openTab(page, 'Home')
  await expect.poll(() => backend.requests(GUIDE)).toHaveLength(2)

  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await expect(page.getByText('Today’s Hot Deal')).toBeVisible({ timeout: 15_000 })
  expect(await backend.requests(GUIDE)).toHaveLength(3)
})

test('at the next start nothing in view moves, however late the answers come', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  const list = button(page, 'Greenlamp Foods').first()
  await list.waitFor()
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('persist:root')))
    .toContain('Greenlamp Foods')

  for (const path of [GUIDE, '/catalog/navigation/poll']) await backend.fault({ path, held: true })
  await page.reload()
  await expect(page.getByText('Shop Smart by Aisle')).toBeVisible()
  await backend.release()
  await expect(list).toBeInViewport()
  const moved = await page.evaluate(async () => {
    const observer = new PerformanceObserver(() => {})
    observer.observe({ type: 'layout-shift', buffered: true })
    await new Promise(requestAnimationFrame)
    const shifts = observer.takeRecords() as (PerformanceEntry & { sources: { node: Node | null }[] })[]
    // The page itself loses its margin while it is still empty.
    return shifts.filter(({ sources }) => sources.some(({ node }) => node !== document.body)).length
  })
  expect(moved).toBe(0)

  const poll = button(page, 'Take a Weekly Poll')
  await expect(poll).toHaveCount(0)
  await openTab(page, 'Search')
  await openTab(page, 'Home')
  await expect(poll).toBeVisible()
})

test('a refresh that was asked for shows until it has ended', async ({ page, backend }) => {
  await openSignedIn(page, backend)
  await page.getByText('Today’s Hot Deal').waitFor()
  await backend.fault({ path: GUIDE, held: true })
  await button(page, 'Refresh').press('Enter')
  await expect(button(page, 'Refreshing')).toBeVisible()
  await backend.release()
  await expect(button(page, 'Refresh')).toBeAttached()
})

test('a promo code is copied', async ({ page, backend }) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await openSignedIn(page, backend)
  await press(page, 'Copy the promo code SNACK15')
  await expect(page.getByText('Promo code SNACK15 is copied!')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('SNACK15')
})
