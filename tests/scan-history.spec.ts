import type { Page } from '@playwright/test'
import { type Backend, expect, loggedEvents, openSignedIn, test } from './journey'

const HISTORY = '/profile/scanHistory'
const LATEST = 'Olive Spread'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const openHistory = async (page: Page, backend: Backend) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await page.getByRole('tab', { name: 'My profile' }).click()
  await button(page, 'Scan History').click()
}

test('a shopper looks back over the scanned products, clears them and scans again', async ({
  page,
  backend,
}) => {
  await openHistory(page, backend)
  await button(page, LATEST).click()
  await expect(page.getByRole('heading', { name: LATEST })).toBeVisible()
  await page.getByRole('button', { name: 'Go back' }).last().click()

  await button(page, LATEST).hover()
  const asked = async () =>
    (await backend.requests(HISTORY)).map(({ method, query }) => [method, query.page ?? 'all'].join(' '))
  await expect(async () => {
    await page.mouse.wheel(0, 500)
    expect(await asked()).toEqual(['GET 0', 'GET 1', 'GET 2'])
  }).toPass()

  await button(page, 'Clear').click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear' }).click()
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

  await button(page, 'Start Scanning').click()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('a history that fails to load is not taken for an empty one', async ({ page, backend }) => {
  await backend.fault({ path: `${HISTORY}*`, drop: true })
  await openHistory(page, backend)
  await button(page, 'Try again').click()
  await expect(button(page, LATEST)).toBeVisible()
})
