/*
 * Holds the barcode scanner to its behaviour in a real page, with a simulated camera whose picture
 * the tests choose and a backend whose requests they read back. Each test sets up the camera first
 * and opens the app after it, because what is put into the page has to be there before the app
 * asks for a camera. From then on a test changes the picture, the network or the answers, and
 * compares the visible sheet with the list of codes that were looked up. That list is what reveals
 * a code sent twice or not at all, which the sheet alone would not show. The fixed pauses stand
 * where something must not happen, since there is no event to wait for.
 */
import type { Page } from '@playwright/test'
import { giveCamera } from './camera'
import { type Backend, button, expect, loggedEvents, openSignedIn, openTab, press, test } from './journey'

// One after another: a running camera is hard work for a machine that draws without a graphics card.
test.describe.configure({ mode: 'default' })

const SHOPPER = 'shopper@home.example'
const YOGURT = { name: 'Wild Blueberry Yogurt', code: '9521000001374' }
const UNKNOWN = '036000291452'
/**
 * The same article as the short code 01234558 used further down. A UPC-E code whose sixth inner
 * digit is 5 to 9 expands by putting four zeros before that digit: 0 12345 5 8 becomes 0 12345
 * 00005 8.
 */
const MILK = { name: 'Lactose Free Milk', code: '012345000058' }

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
/**
 * Takes the whole product constant and reads only its name. A role query skips elements hidden
 * from assistive technology, so a count of 0 means that no sheet is exposed, not that none is in
 * the document.
 */
const sheetOf = (page: Page, { name }: { name: string }) =>
  page.getByRole('dialog', { name: `Product details for ${name}` })

/**
 * Leaving out the email means the shopper, and so does passing undefined. A test that wants a
 * guest therefore has to call openSignedIn itself.
 */
const openScanner = async (page: Page, backend: Backend, email = SHOPPER) => {
  await openSignedIn(page, backend, email)
  await openTab(page, 'Scan')
}

/** The codes that were looked up, in order. */
const lookups = async (backend: Backend) =>
  (await backend.requests()).flatMap(({ path }) => path.match(/^\/catalog\/lookup\/upc\/(.*)/)?.[1] ?? [])

/**
 * Keeps the events in logged order with name and params together, so that a comparison with a
 * one-element list also proves that the event was not logged twice.
 */
const eventsNamed = async (page: Page, name: string) =>
  (await loggedEvents(page)).filter(event => event.name === name)

test('one product follows another, and a closed one stays closed until its code has left the picture', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  await camera.show('ean-13', YOGURT.code)
  await sheetOf(page, YOGURT).waitFor()
  // The second product is shown while the sheet of the first is still open, so the scanner has to
  // go on reading behind a sheet.
  await camera.show('upc-a', MILK.code)
  await sheetOf(page, MILK).waitFor()

  await press(page, 'Close')
  await expect(sheetOf(page, MILK)).toHaveCount(0)
  // The milk is still in the picture for these three seconds. A scanner that forgot the closed
  // code would open the sheet again or add a third lookup.
  await page.waitForTimeout(3000)
  await expect(sheetOf(page, MILK)).toHaveCount(0)
  expect(await lookups(backend)).toEqual([YOGURT.code, MILK.code])

  // Taking the code away for 1.5 seconds is what makes it count as new. The lookup that follows is
  // the second one for the milk.
  await camera.hide()
  await page.waitForTimeout(1500)
  await camera.show('upc-a', MILK.code)
  await sheetOf(page, MILK).waitFor()
  await camera.show('upc-e', '01234558')
  // The sheet for the milk is already open from the scan before, so only the list of lookups can
  // tell that the short code was read. It is sent as printed, not in its expanded form.
  await expect.poll(() => lookups(backend)).toEqual([YOGURT.code, MILK.code, MILK.code, '01234558'])
  await sheetOf(page, MILK).waitFor()
})

test('of two products in the frame, the one that shows stays, however the hand drifts', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  await camera.show('ean-13', YOGURT.code, { above: '9521000005488' })
  await sheetOf(page, YOGURT).waitFor()
  // Four changes with 1.5 seconds after each give the scanner ample time to jump to the other
  // code. One jump would show as a second entry in the lookups.
  for (const below of [65, 90, 65, 90]) {
    // The other code is now farther from the middle, now nearer to it.
    await camera.show('ean-13', YOGURT.code, { above: '9521000005488', below })
    await page.waitForTimeout(1500)
  }
  await expect(sheetOf(page, YOGURT)).toBeVisible()
  expect(await lookups(backend)).toEqual([YOGURT.code])
})

test('a product that the catalogue lacks is told of, and the next one can be scanned', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  await camera.show('upc-a', UNKNOWN)
  await page.getByText('Product Not Found').waitFor()
  // The yogurt comes into view while the message about the unknown product is still up. Closing
  // that message must be enough to get to its sheet.
  await camera.show('ean-13', YOGURT.code)
  await button(page, 'Close').last().click()
  await sheetOf(page, YOGURT).waitFor()
  expect(await lookups(backend)).toEqual([UNKNOWN, YOGURT.code])
})

test('whoever leaves during a lookup finds the scanner ready for the next product', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  // Staff also see a card with diagnostics, beside which the cross must stay free.
  await openScanner(page, backend, 'manager@work.example')
  // The answer is held back until release is called, which keeps the scanner in its searching
  // state for as long as the test needs.
  await backend.fault({ path: '/catalog/lookup/upc/*', held: true })
  await camera.show('ean-13', YOGURT.code)
  await page.getByText('Searching...').waitFor()
  await press(page, 'Close')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
  // The picture is emptied before the scanner is opened again. Otherwise the yogurt could be
  // scanned afresh, and its sheet would say nothing about the late answer.
  await camera.hide()
  await backend.release()
  // Gives the released answer time to arrive while Home is showing. The check after the return
  // then covers a result that was kept for later.
  await page.waitForTimeout(500)

  await openTab(page, 'Scan')
  await expect.poll(camera.isOn).toBe(true)
  await expect(sheetOf(page, YOGURT)).toHaveCount(0)
  await camera.show('upc-a', MILK.code)
  await sheetOf(page, MILK).waitFor()
})

test('a product that is found while the history is open shows on the way back, and stays under the page of another', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  await backend.fault({ path: '/catalog/lookup/upc/*', held: true })
  await camera.show('ean-13', YOGURT.code)
  await page.getByText('Searching...').waitFor()
  await press(page, 'Open Scan History')
  await expect(button(page, 'Go back')).toBeVisible()
  await backend.release()
  // The logged event proves that the answer has been handled while the history is open. Without
  // this wait the missing sheet could simply mean that the answer was still on its way.
  await expect.poll(() => eventsNamed(page, 'lookup_finished_success')).toHaveLength(1)
  await expect(sheetOf(page, YOGURT)).toHaveCount(0)
  await press(page, 'Go back')
  await sheetOf(page, YOGURT).waitFor()

  await button(page, 'Plain Yogurt').press('Enter')
  await page.getByRole('heading', { name: 'Plain Yogurt', exact: true }).waitFor()
  await press(page, 'Go back')
  await expect(sheetOf(page, YOGURT)).toBeVisible()
  // Going to another product and back must bring out the same sheet again without asking the
  // server a second time.
  expect(await lookups(backend)).toEqual([YOGURT.code])
})

test('a camera that is still starting goes off when its screen is left', async ({ page, backend }) => {
  const camera = await giveCamera(page, { startMs: 1000 })
  await openScanner(page, backend)
  await press(page, 'Close')
  await expect(tab(page, 'Home')).toBeVisible()
  // The camera needs 1000 ms to start and the screen is left before that. After 1500 ms a start
  // that was not called off would have finished, and the camera would be found on.
  await page.waitForTimeout(1500)
  expect(await camera.isOn()).toBe(false)
})

test('without a camera the scanner leads home and to the settings', async ({ page, backend }) => {
  await giveCamera(page, { isMissing: true })
  await openScanner(page, backend)
  await expect(page.getByRole('alertdialog')).toContainText('Camera permission not granted')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
})

test('a failed lookup is repeated after a while for a code that stays in view', async ({ page, backend }) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  await backend.fault({ path: '/catalog/lookup/upc/*', status: 500 })
  await camera.show('ean-13', YOGURT.code)
  await page.getByText('Something went wrong').waitFor()
  // The code stays in view after the failure. A single lookup after 1.5 seconds shows that the
  // scanner pauses and does not send a request for every picture it reads.
  await page.waitForTimeout(1500)
  expect(await lookups(backend)).toHaveLength(1)
  await sheetOf(page, YOGURT).waitFor()
  // One failed lookup and one that brought the sheet. The test does nothing to cause the second.
  expect(await lookups(backend)).toHaveLength(2)
})

test('without a connection a code waits until there is one', async ({ page, backend }) => {
  const camera = await giveCamera(page)
  await openScanner(page, backend)
  // The scanner has to be running before the connection is cut, so that going offline affects the
  // lookup and not the loading of the screen.
  await expect.poll(camera.isOn).toBe(true)
  await page.context().setOffline(true)
  await camera.show('ean-13', YOGURT.code)
  await page.getByText('No Internet Connection').waitFor()
  await page.context().setOffline(false)
  await sheetOf(page, YOGURT).waitFor()
  expect(await lookups(backend)).toEqual([YOGURT.code])
})

test('the first scan asks for the camera over the home screen, and comes back with it', async ({
  page,
  backend,
}) => {
  const camera = await giveCamera(page)
  // Runs in every new document before the app's own scripts, so the first camera query already
  // meets the replacement. A reload would start again with isFirst set to true.
  await page.addInitScript(() => {
    // Bound to its owner because the browser refuses a permissions query that is called without
    // it.
    const query = navigator.permissions.query.bind(navigator.permissions)
    let isFirst = true
    navigator.permissions.query = async descriptor => {
      if (descriptor.name !== 'camera' || !isFirst) return query(descriptor)
      isFirst = false
      // Only the first camera query says prompt. Later ones, and those for other permissions, get
      // the browser's real answer.
      return { state: 'prompt' } as PermissionStatus
    }
  })
  await openScanner(page, backend)
  await expect.poll(camera.isOn).toBe(true)
  await expect(tab(page, 'Home')).toHaveCount(0)
  expect(await page.evaluate(() => localStorage.getItem('@isNotFirstTour'))).toBe('true')
  const screens = await eventsNamed(page, 'screen_viewed')
  // The order tells the whole trip: home, the scanner, home again while the camera is asked for,
  // and the scanner once more without a press from the test.
  expect(screens.map(({ params }) => (params as { screen_name: string }).screen_name)).toEqual([
    'ExploreHome',
    'ScanScreen',
    'ExploreHome',
    'ScanScreen',
  ])
})

test('who refuses the camera stays at home, and scans once it is allowed', async ({ page, backend }) => {
  const camera = await giveCamera(page, { isRefused: true })
  await openScanner(page, backend)
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
  await camera.allow()
  // Allowing the camera does not open the scanner here, so the tab is pressed a second time.
  await openTab(page, 'Scan')
  await camera.show('ean-13', YOGURT.code)
  await sheetOf(page, YOGURT).waitFor()
})

test('a guest is asked to sign up for the history', async ({ page, backend }) => {
  await giveCamera(page)
  // No email is given, which makes this a guest. The helper above would put the shopper in its
  // place.
  await openSignedIn(page, backend)
  await openTab(page, 'Scan')
  await press(page, 'Open Scan History')
  await page.getByText('To view your scan history, please sign up.').waitFor()
})

test.describe('on a phone from another country', () => {
  test.use({ locale: 'de-DE' })

  // Each row becomes a test of its own, with the title of the dialog, the button that leaves it
  // and a text that must show afterwards.
  for (const [where, title, wayOut, next] of [
    ['abroad', "We're sorry", 'Got it', 'Align the barcode inside the frame.'],
    ['nobody knows where', 'Ooops! Did you mean that?', 'Go to settings', /enable location access/],
  ] as const)
    test(`no photos are sent from ${where}`, async ({ page, backend }) => {
      const camera = await giveCamera(page)
      await page.context().setGeolocation({ latitude: 51.5, longitude: -0.12 })
      // The position is set in both cases but can be read only with the permission. The second
      // case therefore has a device that knows where it is and an app that does not.
      if (where === 'abroad') await page.context().grantPermissions(['geolocation'])
      await openScanner(page, backend)
      await camera.show('upc-a', UNKNOWN)
      await press(page, 'Add product photo')
      await page.getByRole('dialog', { name: title }).waitFor()
      await expect(page.getByText('Front of Package')).toHaveCount(0)
      await press(page, wayOut)
      await page.getByText(next).waitFor()
    })
})

/**
 * Matches the text that a Date gives for toString, with weekday, month, day and year before the
 * time and GMT. The accounts under watch log an ISO timestamp instead, so this matcher does not
 * fit there.
 */
const now = expect.stringMatching(/^\w{3} \w{3} \d{2} \d{4} .*GMT/)
const device = { platform: 'android', appVersion: '1.0.0', deviceModel: expect.any(String), timestamp: now }

test('a camera that another app uses is tried again until it starts, and reported once', async ({
  page,
  backend,
}) => {
  // The first two starts fail and the third succeeds. Two failures must still leave a single event
  // in the log.
  const camera = await giveCamera(page, { failures: 2 })
  await openScanner(page, backend)
  await camera.show('ean-13', YOGURT.code)
  await sheetOf(page, YOGURT).waitFor()
  const params = {
    ...device,
    barcode: null,
    isCameraInitialized: true,
    isFocused: true,
    cameraKey: 1,
    deviceBrand: expect.any(String),
    errorMessage: 'In use by another app',
  }
  const name = 'barcode_read_android_error'
  expect(await eventsNamed(page, name)).toEqual([{ name, params }])
})

test('a camera whose permission nobody knows is reported once', async ({ page, backend }) => {
  await giveCamera(page)
  await page.addInitScript(() => {
    // A promise that never settles keeps the permission neither granted nor refused, which is the
    // state that the event reports as unknown.
    navigator.permissions.query = () => new Promise(() => {})
  })
  await openScanner(page, backend)
  const name = 'camera_activation_watchdog'
  const params = { ...device, userId: expect.any(Number), permission: 'unknown' }
  await expect.poll(() => eventsNamed(page, name)).toEqual([{ name, params }])
})

test('the accounts under watch report how their camera comes on', async ({ page, backend }) => {
  await giveCamera(page)
  // The shopper comes second in the list, so the setting has to be split at the comma for this
  // account to be recognised.
  await backend.settings({ CAMERA_DEBUG_ANDROID_USERS: `somebody@home.example,${SHOPPER}` })
  await openScanner(page, backend)
  const timestamp = expect.stringMatching(/^\d{4}-\d{2}-\d{2}T.*Z$/)
  // Polled because the two stages are logged at different moments. The filter takes every event
  // with this prefix, so an additional stage would fail the comparison too.
  await expect
    .poll(async () => (await loggedEvents(page)).filter(({ name }) => name.startsWith('scan_camera_debug')))
    .toEqual([
      { name: 'scan_camera_debug_android', params: { stage: 'check', status: 'granted', timestamp } },
      {
        name: 'scan_camera_debug_android',
        params: { stage: 'camera_activated_granted', status: 'granted', timestamp },
      },
    ])
})
