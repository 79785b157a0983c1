/*
 * End-to-end checks of how the app starts: which screen comes first, where links lead, and how the
 * session survives lost connections, refused tokens and a second tab. State is mostly prepared
 * before the page loads, either in browser storage or as a fault or route in front of the server,
 * because the start itself is what reads it. Several tests hold the token request with
 * holdRefresh, change the world while it waits, and then let it go. Others replace the page's
 * clock, so that minutes and days pass at once.
 */
import type { Page } from '@playwright/test'
import { localSettings } from '#/app/platform/settingValues'
import { obfuscateId } from '#/app/sharedLinkId'
import {
  button,
  expect,
  field,
  loggedEvents,
  loseAnswer,
  openLink,
  openMenu,
  openSignedIn,
  openTab,
  press,
  seedStorage,
  test,
} from './journey'

const DAY = 24 * 60 * 60 * 1000
/**
 * Storage holds only strings, so the moment is written as text. A moment one day in the past makes
 * the quiz due; one day ahead means it was put off.
 */
const quizDue = { '@quiz_timer': String(Date.now() - DAY) }
const quizLater = { '@quiz_timer': String(Date.now() + DAY) }

const welcome = 'Get Started'
const signIn = 'Create your account'
const home = 'Home'

/**
 * Filters the log in its recorded order. The log is read anew on each call and grows during a
 * test, so callers compare running totals.
 */
const eventsNamed = async (page: Page, name: string) =>
  (await loggedEvents(page)).filter(event => event.name === name)

test.describe('the start route', () => {
  // The last row shows the precedence: a quiz that is due wins over the signed-out state and leads
  // to the welcome screen, while the same user with a later quiz gets the sign-in screen.
  const cases: [who: string, isSignedIn: boolean, stored: Record<string, string>, screen: string][] = [
    ['somebody new', false, {}, welcome],
    ['a user who put the quiz off', true, quizLater, home],
    ['a user whose quiz is due', true, quizDue, welcome],
    ['somebody who signed out', false, { '@loggedOut': '+', ...quizLater }, signIn],
    ['somebody who signed out, quiz due', false, { '@loggedOut': '+', ...quizDue }, welcome],
  ]
  for (const [who, isSignedIn, stored, screen] of cases)
    test(`of ${who}`, async ({ page, backend }) => {
      // The case's own values are spread last, so they would replace a default of the same name.
      if (isSignedIn)
        await openSignedIn(page, backend, undefined, '/', { '@onBoardingAnswers': '', ...stored })
      else {
        // Storage must be filled before the first navigation, because the app picks its screen
        // while starting.
        await seedStorage(page, stored)
        await page.goto('/')
      }
      await expect(page.getByText(screen, { exact: true })).toBeVisible()
      // The pause leaves room for a late redirect. Going back must then reach the blank page the
      // browser began with, which proves that the start left no extra history entry behind.
      await page.waitForTimeout(300)
      await page.goBack()
      expect(page.url()).toBe('about:blank')
    })
})

test.describe('links', () => {
  test('a product link opens the product and keeps its address for a reload', async ({ page, backend }) => {
    const link = `/product/${obfuscateId('400001')}`
    await openSignedIn(page, backend, undefined, link)
    await expect(page.getByRole('heading', { name: 'Plain Yogurt' })).toBeVisible()
    expect(new URL(page.url()).pathname).toBe(link)
    await page.reload()
    await expect(page.getByRole('heading', { name: 'Plain Yogurt' })).toBeVisible()

    await openTab(page, 'Search')
    // Moving to a tab drops the product's address, so a reload from here would no longer reopen
    // the product.
    expect(new URL(page.url()).pathname).toBe('/')
  })

  test('the running app follows a link, and logs each product that comes after another', async ({
    page,
    backend,
  }) => {
    await openSignedIn(page, backend, undefined, `/product/${obfuscateId('400001')}`)
    await expect(page.getByRole('heading', { name: 'Plain Yogurt' })).toBeVisible()
    await openLink(page, `/product/${obfuscateId('400003')}`)
    // Exactly one event is expected although two products were opened: the product that the app
    // started with is not logged as a viewed screen. Polling is needed because the event may
    // arrive after the navigation.
    await expect.poll(() => eventsNamed(page, 'screen_viewed')).toHaveLength(1)
    await openLink(page, '/splash')
    await expect(page.getByRole('tab', { name: home, selected: true })).toBeVisible()

    const viewed = (name: string) => ({ screen_name: name, screen_class: name })
    // The splash link accounts for two entries, its own screen and the home screen it moves on to.
    // The comparison also fixes their order.
    expect((await eventsNamed(page, 'screen_viewed')).map(event => event.params)).toEqual([
      { ...viewed('ProductDetails'), id: '400003' },
      viewed('SplashScreen'),
      viewed('ExploreHome'),
    ])
  })

  // The title may be in lower case although the link says Weekly Shop, because role names given as
  // strings match without regard to case.
  for (const [link, title] of [
    [`/list/1/${obfuscateId('210002')}/Weekly%20Shop`, 'weekly shop'],
    [`/product/${obfuscateId('400001')}`, 'Plain Yogurt'],
  ] as const)
    test(`somebody new who opens ${title} is asked to sign in, and finds it afterwards`, async ({ page }) => {
      await page.goto(link)
      await expect(page.getByText(signIn)).toBeVisible()
      await page.waitForTimeout(300)
      // The sign-in screen has to replace the linked address in the history; otherwise going back
      // would land on the link and be sent to sign in again.
      await page.goBack()
      expect(page.url()).toBe('about:blank')

      await page.goto(link)
      // Both consents are ticked before the guest button is pressed.
      for (const consent of ['Privacy Policy', 'End User License Agreement'])
        await page.getByRole('checkbox', { name: consent }).click()
      await press(page, 'Continue as a guest')

      await expect(page.getByRole('heading', { name: title })).toBeVisible()
      // The Login button on the profile confirms that the linked screen was reached as a guest and
      // not with an account.
      await openTab(page, 'My profile')
      await expect(button(page, 'Login')).toBeVisible()
    })

  test('a crafted link starts the app as usual and sends nothing for it', async ({ page, backend }) => {
    // Percent-decoded, this id reads 1/../../x, which would climb out of the lookup path if it
    // were pasted into a request. The app has to fall back to the home tab and make no lookup call
    // at all.
    await openSignedIn(page, backend, undefined, `/product/${obfuscateId('1%2F..%2F..%2Fx')}`)
    await expect(page.getByRole('tab', { name: home, selected: true })).toBeVisible()
    expect(new URL(page.url()).pathname).toBe('/')
    expect((await backend.requests()).filter(({ path }) => path.startsWith('/catalog/lookup'))).toEqual([])
  })
})

test('a lost connection is told after a while, and again a minute after the banner was closed', async ({
  page,
  backend,
  context,
}) => {
  // The clock has to be replaced before the app loads, so that the timers it starts belong to the
  // controlled clock.
  await page.clock.install()
  await openSignedIn(page, backend)
  await expect(page.getByText(home, { exact: true })).toBeVisible()
  const banner = page.getByText('Slow or no internet connection')
  const outages = async () => (await eventsNamed(page, 'no_connection')).length
  // The target lies ten seconds ahead because the page's clock has been running until now and
  // cannot be paused at a moment it has already passed. From here on, page time moves only by
  // fastForward.
  await page.clock.pauseAt(Date.now() + 10_000)

  await context.setOffline(true)
  // Six seconds offline are still tolerated and eight are not, so the threshold lies between the
  // two.
  await page.clock.fastForward('00:06')
  await expect(banner).toBeHidden()
  await page.clock.fastForward('00:02')
  await expect(banner).toBeVisible()
  expect(await outages()).toBe(1)
  await page.clock.fastForward('00:08')
  // The banner stays open through these 68 seconds, and a second outage is counted all the same.
  await page.clock.fastForward('01:00')
  expect(await outages()).toBe(2)

  // After closing, a minute of rest comes first and the usual delay starts over: still hidden at
  // 58 and 66 seconds, visible at 68.
  await press(page.getByRole('alert'), 'Close')
  await page.clock.fastForward('00:58')
  await expect(banner).toBeHidden()
  await page.clock.fastForward('00:02')
  await page.clock.fastForward('00:06')
  await expect(banner).toBeHidden()
  await page.clock.fastForward('00:02')
  await expect(banner).toBeVisible()
  expect(await outages()).toBe(3)

  await context.setOffline(false)
  // The browser may say that it is online a moment too early, and the app asks again five seconds later.
  await expect(async () => {
    // Each attempt moves the paused clock another five seconds, enough to trigger the app's next
    // check. The short timeout below ends a failed attempt early, so the next one can advance time
    // again.
    await page.clock.fastForward('00:05')
    await expect(banner).toBeHidden({ timeout: 500 })
  }).toPass()
})

test('regular users are asked for a review, five minutes into a start and not again soon', async ({
  page,
}) => {
  let asked = 0
  // The page calls this function, but it runs in the test process, so the count in asked survives
  // the page loads in startAfter.
  await page.exposeFunction('dudovadizivadReviewPrompt', async () => {
    asked += 1
    return true
  })
  await page.clock.install()
  // Lets the given days pass, starts the app and returns how many prompts came between 4:50 and
  // 5:00 of that start. The days add up from call to call, since the clock is never set back.
  const startAfter = async (days: number) => {
    await page.clock.fastForward(days * DAY)
    await page.goto('/')
    await expect(page.getByText(welcome)).toBeVisible()
    await page.clock.fastForward('04:50')
    const before = asked
    await page.clock.fastForward('00:10')
    await page.waitForFunction(() => localStorage.getItem('@installedAt'))
    return asked - before
  }

  // Traced in days: nothing at 0 and 6.9, a prompt at 7.1, nothing 59.9 days after that prompt,
  // and another at 60.1. The values straddle the limits of a week and of sixty days.
  expect(await startAfter(0)).toBe(0)
  expect(await startAfter(6.9)).toBe(0)
  expect(await startAfter(0.2)).toBe(1)
  expect(await startAfter(59.9)).toBe(0)
  expect(await startAfter(0.2)).toBe(1)
})

test('only a debug build can be switched to another server', async ({ page, backend }) => {
  const other = `${backend.url}/other-server`
  const asked: string[] = []
  // Calls to the other address are noted without their prefix, for example as /oauth/token, and
  // then answered by the same backend. The app therefore works normally whichever address it uses.
  await page.route(`${other}/**`, route => {
    asked.push(route.request().url().replace(other, ''))
    return route.continue({ url: route.request().url().replace(other, backend.url) })
  })
  await openSignedIn(page, backend, undefined, '/', { '@url': other })
  // Waiting for this request at the normal address shows that the start got far enough to make its
  // calls; only then does an empty list of diverted calls mean something.
  await expect.poll(() => backend.requests('/pushNotification/saveToken')).toHaveLength(1)
  expect(asked).toEqual([])

  await backend.settings({ DEBUG_BUILD: 'true' })
  // The id must have been stored before it is removed, or the running page could write it back
  // after the removal.
  await page.waitForFunction(() => localStorage.getItem('@device_id'))
  await page.evaluate(() => localStorage.removeItem('@device_id'))
  await page.reload()
  await expect.poll(() => asked).toContain('/pushNotification/saveToken')
  expect(asked).toContain('/oauth/token')
})

/** Keeps the start-up refresh waiting until it is let through. */
const holdRefresh = async (page: Page) => {
  // A promise runs its executor at once, so this placeholder has been replaced by the real resolve
  // function before it is returned.
  let letThrough = () => {}
  const permission = new Promise<void>(resolve => {
    letThrough = resolve
  })
  // The route must be in place before the app opens. Once permission is given the promise stays
  // resolved, so later token requests pass without waiting.
  await page.route('**/oauth/token', async route => {
    await permission
    await route.continue()
  })
  return letThrough
}

for (const [place, row, content] of [
  ['the lists', 'My Lists', 'Weekly Shop'],
  ['a retaken quiz', 'Retake the Quiz', 'What brings you here?'],
] as const)
  test(`a session that the server ends in ${place} leaves nothing to go back to`, async ({
    page,
    backend,
  }) => {
    const letRefreshThrough = await holdRefresh(page)
    await openSignedIn(page, backend, 'shopper@home.example')
    await openMenu(page, row)
    await expect(page.getByText(content, { exact: true })).toBeVisible()
    // Both tokens end while the refresh is still held, so the request that is then let through
    // carries a token the server no longer accepts.
    await backend.expire({ access: true, refresh: true })
    letRefreshThrough()
    await expect(page.getByText(signIn)).toBeVisible()

    // Neither the old screen nor the tab bar may come back through the browser's history once the
    // session has ended.
    await page.goBack()
    await expect(page.getByText(signIn)).toBeVisible()
    await expect(page.getByRole('tablist')).toHaveCount(0)
  })

test('who starts without a connection has a name and a role as soon as it returns', async ({
  page,
  backend,
  context,
}) => {
  const letRefreshThrough = await holdRefresh(page)
  await openSignedIn(page, backend, 'admin@work.example')
  await expect(page.getByRole('tab', { name: home })).toBeVisible()
  // The connection is cut before the held refresh goes on, so the refresh cannot succeed. The app
  // stays usable, but the row that depends on the role is missing.
  await context.setOffline(true)
  letRefreshThrough()
  await openTab(page, 'My profile')
  await expect(button(page, 'Admin Panel')).toHaveCount(0)

  await context.setOffline(false)
  // The longer timeout gives the app time to notice the connection and renew the session by
  // itself; nothing is pressed or reloaded here.
  await expect(button(page, 'Admin Panel')).toBeVisible({ timeout: 15_000 })
  await expect(button(page, 'Name, Julian Abbott')).toBeVisible()
})

test('new tokens that get lost on their way sign nobody out', async ({ page, backend }) => {
  await loseAnswer(page, '**/oauth/token')
  await openSignedIn(page, backend, 'shopper@home.example')
  // A second token request shows that the app tried again after the first answer was lost.
  await expect.poll(async () => (await backend.requests('/oauth/token')).length).toBeGreaterThan(1)

  // Only the access token ends, so the reload has to renew the session with the refresh token that
  // the browser kept.
  await backend.expire({ access: true })
  await page.reload()
  await openTab(page, 'My profile')
  await expect(button(page, 'Name, Mira Holloway')).toBeVisible()
})

test('all tabs of a browser have the same user', async ({ page, backend, context }) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await openTab(page, 'My profile')
  // Pages of one context share their storage, which is how the second tab finds the session
  // without signing in.
  const other = await context.newPage()
  await other.goto('/')
  await openTab(other, 'My profile')
  await expect(button(other, 'Name, Mira Holloway')).toBeVisible()

  // The other tab has renewed the tokens, which leaves this one where it was.
  await press(page, 'Logout')
  await expect(other.getByText(signIn)).toBeVisible()
  // The choice made in this tab also takes the other one past its sign-in screen, where nothing
  // was pressed.
  await press(page, 'Continue as a guest')
  await openTab(other, 'My profile')
  await expect(button(other, 'Login')).toBeVisible()
})

test('a server that refuses a start without a session disturbs nobody who signs in', async ({
  page,
  backend,
}) => {
  const letRefreshThrough = await holdRefresh(page)
  const refusal = { error: 'invalid_grant', error_description: 'Invalid refresh token' }
  await backend.fault({ path: '/oauth/token', status: 400, json: refusal })
  const policy = { '@privacy_policy': localSettings.PRIVACY_POLICY_VERSION }
  await seedStorage(page, { '@loggedOut': '+', ...quizLater, ...policy })
  await page.goto('/')
  await page.getByRole('link', { name: 'Sign In' }).click()
  await field(page, 'Email').fill('shopper@home.example')
  // The wait is set up before the request is released, so that a quick answer cannot slip past it.
  const refused = page.waitForResponse('**/oauth/token')
  letRefreshThrough()
  await refused
  // Gives the app time to react to the refusal. Had it restarted or changed screens, the typed
  // address would be gone.
  await page.waitForTimeout(300)
  await expect(field(page, 'Email')).toHaveValue('shopper@home.example')
})

test('a server that demands a newer app leaves nothing but the update screen', async ({ page, backend }) => {
  const letRefreshThrough = await holdRefresh(page)
  await openSignedIn(page, backend, 'shopper@home.example')
  await openMenu(page, 'My Lists')
  await press(page, 'Create new list')
  await expect(field(page, 'List Name')).toBeVisible()
  // The description is JSON with its quotes written as HTML entities. Unescaped, it reads
  // {"message":"Please update app","version":"9.9"}, and the 9.9 is what the update screen has to
  // show.
  await backend.fault({
    path: '/oauth/token',
    status: 401,
    json: {
      error: 'unauthorized',
      error_description:
        '{&quot;message&quot;:&quot;Please update app&quot;,&quot;version&quot;:&quot;9.9&quot;}',
    },
  })
  letRefreshThrough()
  await expect(page.getByText(/9\.9/)).toBeVisible()
  // The open form must vanish along with the screen beneath it, and going back must not bring
  // either of them or the tabs again.
  await expect(field(page, 'List Name')).toHaveCount(0)

  await page.goBack()
  await expect(page.getByText(/9\.9/)).toBeVisible()
  await expect(page.getByRole('tablist')).toHaveCount(0)
})
