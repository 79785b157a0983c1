import type { Page } from '@playwright/test'
import { type Backend, button, expect, loggedEvents, openMenu, openSignedIn, press, test } from './journey'

const HISTORY = '/profile/scanHistory'
const LATEST = 'Olive Spread'

const openHistory = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await openMenu(page, 'Scan History')
}

test('a shopper looks back over the scanned products, clears them and scans again', async ({
  page,
  backend,
}) => {
  await openHistory(page, backend)
  await press(page, LATEST)
  await expect(page.getByRole('heading', { name: LATEST })).toBeVisible()
  await press(page, 'Go back')

  await button(page, LATEST).hover()
  const asked = async () =>
    (await backend.requests(HISTORY)).map(({ method, query }) => [method, query.page ?? 'all'].join(' '))
  await expect(async () => {
    await page.mouse.wheel(0, 500)
    expect(await asked()).toEqual(['GET 0', 'GET 1', 'GET 2'])
  }).toPass()

  await press(page, 'Clear')
  await press(page.getByRole('alertdialog'), 'Clear')
  await expect(page.getByText('Scan history has been cleared.')).toBeVisible()
  await expect(button(page, 'Clear')).toHaveCount(0)
  expect((await asked()).slice(3)).toEqual(['DELETE all'])

  const visit = {
    name: 'scan_history',
    params: {
      timestamp: expect.stringMatching(/^\w{3} \w{3} \d\d 20\d\d/),
      referrer_location: expect.objectContaining({ name: 'ScanHistory' }),
    },
  }
  expect((await loggedEvents(page)).filter(({ name }) => name === 'scan_history')).toEqual([visit, visit])

  await press(page, 'Start Scanning')
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('a history that fails to load is not taken for an empty one', async ({ page, backend }) => {
  await backend.fault({ path: `${HISTORY}*`, drop: true })
  await openHistory(page, backend)
  await press(page, 'Try again')
  await expect(button(page, LATEST)).toBeVisible()
})
