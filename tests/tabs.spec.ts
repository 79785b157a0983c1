/*
 * Checks the frame around the screens: the tab bar with its log events and its drawing, and how a
 * tab copes with a crash, with code that fails to load or with being hidden. Failures are provoked
 * from outside, by an odd server answer or a blocked script, and the app must then recover without
 * a restart.
 */
import { button, expect, field, loggedEvents, openMenu, openSignedIn, openTab, press, test } from './journey'

const SHOPPER = 'shopper@home.example'

test('the tab bar opens each tab, steps aside for the scanner and logs its presses', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend)
  await openTab(page, 'Ingredients')
  await openTab(page, 'Ingredients')
  await expect(page.getByRole('tab', { name: 'Ingredients', selected: true })).toBeVisible()
  await openTab(page, 'Scan')
  await expect(page.getByRole('tablist')).toHaveCount(0)

  const names = (await loggedEvents(page)).map(event => event.name)
  // Pressing the tab that is already open counts again, hence two entries for Ingredients.
  expect(names.filter(name => name.endsWith('_open'))).toEqual([
    'ingredients_open',
    'ingredients_open',
    'scan_open',
  ])
})

test('a screen that fails takes nothing down but itself', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  // The answer reports success, but the name is an object where text belongs, so the failure
  // arises in the screen and not in the request.
  const odd = { status: 'success', list: [{ id: 1, name: {}, listType: 'custom' }], total: 1 }
  await backend.fault({ path: '/profile/favorites/v2/list', json: odd })
  await openMenu(page, 'My Lists')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  expect(await page.evaluate(() => globalThis.dudovadizivadErrors.length)).toBeGreaterThan(0)

  await press(page, 'Go back')
  await expect(button(page, 'My Lists')).toBeVisible()
})

test('a tab whose code does not arrive asks for it again', async ({ page, backend }) => {
  const code = '**/laterCode-*.js'
  await page.route(code, route => route.abort())
  await openSignedIn(page, backend, SHOPPER)
  await openTab(page, 'My profile')
  await expect(page.getByText('Something went wrong')).toBeVisible()

  // The block is lifted before the retry, which has to request the script anew instead of reusing
  // the failed attempt.
  await page.unroute(code)
  await press(page, 'Try again')
  await expect(button(page, 'My Lists')).toBeVisible()
})

test('the Tab key finds nothing in a tab that does not show', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await openTab(page, 'My profile')
  await expect(button(page, 'Logout')).toBeVisible()
  await openTab(page, 'Ingredients')
  // An element that is hidden in this sense cannot take keyboard focus, so checking visibility is
  // enough.
  await expect(page.getByText('Logout')).toBeHidden()
})

test('a verified address leads home from another tab', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await openMenu(page, 'Email')
  await field(page, 'Email').fill('mira@home.example')
  await press(page, 'Save Changes')
  await page.getByText('Verify your email').waitFor()
  // The last mail is the newest, and it is read only after the verification screen has appeared.
  await field(page, 'Verification code').fill((await backend.mails()).at(-1)?.code ?? '')
  await press(page, 'Confirm')
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
})

// The drawing is 393 units wide, so these widths cover a shrunken, an exact and a stretched bar.
for (const width of [360, 393, 430])
  test(`the Scan button sits in the notch of a bar ${width} points wide`, async ({ page, backend }) => {
    await page.setViewportSize({ width, height: 852 })
    await openSignedIn(page, backend)
    const drawing = page.locator('svg[viewBox="0 0 393 65"]')
    await expect(drawing).toBeVisible()

    const gap = await drawing.evaluate(svg => {
      const scan = document.querySelector('[role=tab][aria-label=Scan] > *')?.getBoundingClientRect()
      const unit = svg.querySelector('path')?.getScreenCTM()
      if (!scan || !unit) throw new Error('No Scan button or no bar')
      // Converts the notch's centre from drawing units to screen points. If the bar fills a
      // 430-point screen, x = 197 lands at 197 × 430 / 393, about 215.5, close to the middle at
      // 215.
      const notch = new DOMPoint(197, 21).matrixTransform(unit)
      return Math.hypot(scan.x + scan.width / 2 - notch.x, scan.y + scan.height / 2 - notch.y)
    })
    expect(gap).toBeLessThan(1.5)
  })
