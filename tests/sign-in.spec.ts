/*
 * Checks how people enter, change and leave accounts, and that nothing of one account shows up in
 * the session of another. Most tests begin at the login page with prepared browser storage, which
 * stands for what the device remembers: the agreement to the policy, the answers of the quiz and
 * the mark of being logged out. They then sign in through the page and compare the screens, the
 * stored values and the requests received. Several go back through the browser history or use a
 * second tab, because an old session could come to light there.
 */
import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import { SAMPLE_PASSWORD } from '#/backend/accounts'
import { avoid, button, expect, field, openSignedIn, openTab, press, seedStorage, test } from './journey'

const agree = async (page: Page) => {
  for (const name of ['Privacy Policy', 'End User License Agreement'])
    await page.getByRole('checkbox', { name }).click()
}
/**
 * The values passed in come last and win over the default. Storage has to be filled before the
 * page is loaded, since the app starts from it.
 */
const openLogin = async (page: Page, stored = {}) => {
  await seedStorage(page, { '@loggedOut': '+', ...stored })
  await page.goto('/')
}
const home = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true })

test('a guest gets in after agreeing to the policy, with one request however often it is pressed', async ({
  page,
  backend,
}) => {
  await openLogin(page)
  const guest = button(page, 'Continue as a guest')
  await guest.click()
  await expect(page.getByRole('alert')).toContainText('To continue, you must agree')

  await agree(page)
  // Two quick presses on the same button must end in a single sign-in, which the requests below
  // confirm.
  await guest.dblclick()
  await expect(home(page)).toBeVisible()
  // Requests without form data count as empty. Those without a login type are then filtered out,
  // so other uses of the token path do not disturb the count.
  const signIns = (await backend.requests('/oauth/token')).map(({ form = [] }) => Object.fromEntries(form))
  expect(signIns.filter(({ login_type }) => login_type)).toMatchObject([{ login_type: 'guest' }])
})

test('the quiz answers on a phone are sent until one profile has them, and for no other', async ({
  page,
  backend,
}) => {
  const signIn = async (google: string) => {
    // The name stands for the Google account that answers the sign-in, so it has to be set before
    // the button is pressed.
    await page.evaluate(name => {
      globalThis.dudovadizivadSignIn = { google: name }
    }, google)
    await press(page, 'Continue with Google')
    await expect(home(page)).toBeVisible()
    // Returned in the form of the authorization header, so that it can be compared directly with
    // the senders of the answers.
    return `Bearer ${await page.evaluate(() => localStorage.getItem('@access_token'))}`
  }
  // Removes only the tokens and sets the mark of being logged out. The quiz answers and the note
  // of who has them stay on the device, which is what the test depends on.
  const signOut = async () => {
    await page.evaluate(() => {
      for (const key of ['@access_token', '@refresh_token']) localStorage.removeItem(key)
      localStorage.setItem('@loggedOut', '+')
    })
    await page.reload()
  }
  const senders = async () =>
    (await backend.requests('/profile/onboarding/answer')).map(({ headers }) => headers.authorization)

  await openLogin(page, { '@privacy_policy': '1', '@onBoardingAnswers': '[]' })
  await backend.fault({ path: '/profile/onboarding', drop: true })
  await signIn('ann')
  await expect(page.getByText('Error sending your answers')).toBeVisible()
  await signOut()
  const ben = await signIn('ben')
  // Ann's connection breaks before her answers are sent, so they are still waiting when Ben signs
  // in, and his token is the only one in the list.
  await expect.poll(senders).toEqual([ben])
  // The phone notes it only once the server has answered.
  await page.waitForFunction(() => localStorage.getItem('@onBoardingAnswers_profile_id'))
  // Both come back once more, Ann because her own attempt failed and Ben because he already has
  // the answers. Neither visit may send them again.
  for (const name of ['ann', 'ben']) {
    await signOut()
    await signIn(name)
  }
  await page.waitForTimeout(300)
  expect(await senders()).toEqual([ben])
})

const signInByEmail = async (page: Page, email: string) => {
  await page.getByRole('link', { name: 'Sign In' }).click()
  await field(page, 'Email').fill(email)
  await field(page, 'Password').fill(SAMPLE_PASSWORD)
  await press(page, 'Get Started')
}

const TREE_NUTS = '600005'
/**
 * Stored as text, like everything in local storage. It names the same allergen that the other case
 * puts into the account.
 */
const quiz = JSON.stringify([{ id: 1, type: 'allergen', options: [{ id: TREE_NUTS }] }])

// The allergen comes from one source at a time: the account avoids it while the quiz is empty, or
// the other way round.
for (const [source, avoided, answers] of [
  ['account', [TREE_NUTS], '[]'],
  ['quiz', [], quiz],
] as const)
  test(`a guest who signs in finds open pages marked by an allergen of the ${source}`, async ({
    page,
    backend,
  }) => {
    const SHOPPER = 'shopper@home.example'
    const almonds = button(page, /^Almonds/)
    const warning = page.getByText('Allergens', { exact: true })
    await avoid(backend, SHOPPER, ...avoided)
    await openSignedIn(page, backend, undefined, `/product/${obfuscateId('400185')}`, {
      '@onBoardingAnswers': answers,
    })
    await expect(page.getByRole('heading', { name: 'Roasted Almonds' })).toBeVisible()
    // For the guest the page is unmarked in both cases. This makes the warning after the sign-in a
    // change to a page that was already open.
    await expect(warning).toBeHidden()
    await openTab(page, 'Ingredients')
    await expect(almonds).toHaveAccessibleName('Almonds Approved')

    await openTab(page, 'My profile')
    await press(page, 'Login')
    await signInByEmail(page, SHOPPER)
    await expect(page.getByRole('heading', { name: 'Roasted Almonds' })).toBeVisible()
    await expect(warning).toBeVisible()
    await openTab(page, 'Ingredients')
    await expect(almonds).toHaveAccessibleName('Almonds Approved Your allergen')
  })

test('who goes on as a guest sees nothing of the account that was signed in, in no tab of the browser', async ({
  page,
  context,
}) => {
  await openLogin(page, { '@privacy_policy': '1', '@onBoardingAnswers': '[]' })
  await signInByEmail(page, 'newcomer@home.example')
  await page.getByRole('heading', { name: 'Verify your email' }).waitFor()
  // A page of the same context shares its storage, so the second tab is signed in without a login
  // of its own.
  const other = await context.newPage()
  await other.goto('/')
  await openTab(other, 'My profile')
  await expect(button(other, /^Name, /)).toBeVisible()

  await page.goBack()
  await press(page, 'Go back')
  await press(page, 'Continue as a guest')
  await expect(home(page)).toBeVisible()
  // The history is put right once the home has opened.
  await page.waitForTimeout(500)
  // Walks back through everything the app has left in the history, and each stop must be the home
  // of the guest. After at most five steps the blank page from before the app has to be reached.
  for (let steps = 0; steps < 5 && page.url() !== 'about:blank'; steps += 1) {
    await expect(home(page)).toBeVisible()
    await page.goBack()
  }
  expect(page.url()).toBe('about:blank')
  await page.goForward()
  // The second tab was not touched while the first changed to a guest, yet it must have dropped
  // the account too.
  for (const tab of [page, other]) {
    await expect(home(tab)).toBeVisible()
    await expect(tab.getByText('Your email is not verified!')).toBeHidden()
    await openTab(tab, 'My profile')
    await expect(button(tab, 'Login')).toBeVisible()
  }
})

test('the browser leads back from the check of an address to the pages of the guest', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend)
  await openTab(page, 'My profile')
  await press(page, 'Login')
  await signInByEmail(page, 'newcomer@home.example')
  await page.getByRole('heading', { name: 'Verify your email' }).waitFor()
  // These are the pages passed on the way to the check of the address, in reverse. Each press on
  // the browser's back button must lead exactly one page further.
  for (const title of ['Sign in', 'Create your account', 'My Profile']) {
    await page.goBack()
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible()
  }
  await expect(button(page, 'Logout')).toBeVisible()
})

test('on a device that can store nothing more people sign in, sign out and go on as a guest', async ({
  page,
}) => {
  await openLogin(page, { '@privacy_policy': '1', '@onBoardingAnswers': '[]' })
  // Replaced after the app has loaded, so the prepared values are in place and only later writes
  // fail. It lasts as long as this document: a reload would bring the real method back.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The quota has been exceeded.', 'QuotaExceededError')
    }
  })
  await signInByEmail(page, 'shopper@home.example')
  await expect(home(page)).toBeVisible()
  await openTab(page, 'My profile')
  // The account has to be usable from memory, as none of its details could be written to storage.
  await expect(button(page, /^Name, /)).toBeVisible()
  await press(page, 'Logout')
  await press(page, 'Continue as a guest')
  await expect(home(page)).toBeVisible()
  await openTab(page, 'My profile')
  await expect(button(page, 'Login')).toBeVisible()
})

test('a sign-in that fails says why, and can be tried again', async ({ page, backend }) => {
  await page.addInitScript(() => {
    globalThis.dudovadizivadSignIn = { apple: 'ann' }
  })
  await openLogin(page)
  await agree(page)
  const apple = button(page, 'Continue with Apple')

  // Three ways to fail: the server gives a reason, the connection drops, or an answer comes
  // without the expected tokens. The last has no reason to show, so the message ends with a full
  // stop.
  for (const [fault, message] of [
    [{ status: 400, json: { error_description: 'Bad credentials' } }, ': Bad credentials'],
    [{ drop: true }, ': No connection. Please try again.'],
    [{ json: {} }, '.'],
  ] as const) {
    await backend.fault({ method: 'POST', path: '/oauth/token', ...fault })
    await apple.click()
    // Compares the whole text, so the message of the previous round cannot pass for the new one.
    await expect(page.getByRole('alert')).toHaveText(`Error during authentication${message}`)
  }
  await apple.click()
  await expect(home(page)).toBeVisible()
})

test('a sign-up that is answered late leaves alone whoever has signed in meanwhile', async ({
  page,
  backend,
}) => {
  await openLogin(page, { '@privacy_policy': '1' })
  await press(page, 'Create an account with email')
  const person = { 'First Name': 'Ada', 'Last Name': 'Quill', Email: 'ada@home.example', Password: 'lemons' }
  // The confirmation is added to the same list of fields, and its text has to equal the password.
  for (const [name, text] of Object.entries({ ...person, 'Confirm Password': 'lemons' }))
    await field(page, name).fill(text)
  await backend.fault({ path: '/auth/register', held: true })
  const answer = page.waitForResponse('**/auth/register')
  await press(page, 'Get started')
  // The registration is still unanswered when its page is left, and the guest session starts
  // before the answer is released.
  await press(page, 'Go back')
  await press(page, 'Continue as a guest')
  await expect(home(page)).toBeVisible()

  await backend.release()
  await answer
  await page.waitForTimeout(500)
  await openTab(page, 'My profile')
  // Login is offered to a guest only. Had the late answer signed in the new account, the profile
  // would show that person instead.
  await expect(button(page, 'Login')).toBeVisible()
})

test('a version that the server no longer serves is sent to the store', async ({ page, backend }) => {
  // JSON inside a JSON string, with its quotation marks written as HTML entities. The app has to
  // turn these back before it can read version 2.1, which the screen then shows as V.2.1.
  const error_description =
    '{&quot;message&quot;:&quot;Please update app&quot;,&quot;version&quot;:&quot;2.1&quot;}'
  await openLogin(page)
  await agree(page)
  await backend.fault({
    method: 'POST',
    path: '/oauth/token',
    status: 401,
    json: { error: 'unauthorized', error_description },
  })
  await press(page, 'Continue as a guest')

  await expect(page.getByRole('heading', { name: 'Time to Update!' })).toBeVisible()
  await expect(page.getByText('V.2.1 is now available')).toBeVisible()
  await page.goBack()
  // One step back leaves the app altogether, so the notice must not have put the login page behind
  // itself in the history.
  expect(page.url()).toBe('about:blank')
})
