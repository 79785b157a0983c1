import type { Page } from '@playwright/test'
import { button, expect, field, openMenu, openSignedIn, openTab, press, test } from './journey'

const SHOPPER = 'shopper@home.example'

const tick = (page: Page, allergen: string) => page.getByRole('checkbox', { name: allergen }).click()
const save = (page: Page) => press(page, 'Save Changes')

/** Answers the question for allergens in the open quiz, and none of the others. */
const answerQuiz = async (page: Page, allergen: string, outcome = 'All set! Your choices are saved.') => {
  for (let slide = 1; slide < 3; slide += 1) await press(page, 'Continue')
  await expect(page.getByRole('heading', { name: 'Which ingredients do you avoid?' })).toBeInViewport({
    ratio: 1,
  })
  await tick(page, allergen)
  await press(page, 'Continue')
  await press(page, 'Submit')
  await expect(page.getByText(outcome)).toBeVisible()
}

/** Both have the same screen open when the other device saves the first thing, and this one the second. */
const cases = [
  {
    what: 'allergens',
    open: (page: Page) => openMenu(page, 'Update Allergens'),
    saveThere: async (page: Page) => {
      await tick(page, 'Milk')
      await save(page)
      await expect(page.getByText('Allergens were saved successfully!')).toBeVisible()
    },
    saveHere: async (page: Page) => {
      await tick(page, 'Tree Nuts')
      await save(page)
    },
    expectBoth: async (page: Page) => {
      for (const name of ['Milk', 'Tree Nuts'])
        await expect(page.getByRole('checkbox', { name })).toBeChecked()
    },
  },
  {
    what: 'answers to the quiz',
    open: (page: Page) => openMenu(page, 'Retake the Quiz'),
    saveThere: (page: Page) => answerQuiz(page, 'Milk'),
    saveHere: (page: Page) => answerQuiz(page, 'Tree Nuts'),
    expectBoth: async (page: Page) => {
      await press(page, 'Update Allergens')
      for (const name of ['Milk', 'Tree Nuts'])
        await expect(page.getByRole('checkbox', { name })).toBeChecked()
    },
  },
  {
    what: 'details of the profile',
    open: (page: Page) => openMenu(page, 'Additional Details'),
    saveThere: async (page: Page) => {
      await press(page, 'Go back')
      await press(page, /^Email/)
      await field(page, 'Email').fill('mira@home.example')
      await save(page)
      await expect(page.getByText('Verify your email')).toBeVisible()
    },
    saveHere: async (page: Page) => {
      await field(page, 'Zip Code').fill('97209')
      await save(page)
    },
    expectBoth: async (page: Page) => {
      await expect(button(page, /^Email, mira@home.example/)).toBeVisible()
      await press(page, 'Additional Details')
      await expect(field(page, 'Zip Code')).toHaveValue('97209')
    },
  },
]

for (const { what, open, saveThere, saveHere, expectBoth } of cases)
  test(`two devices of one user change ${what}, and both changes stay`, async ({
    page,
    backend,
    browser,
  }) => {
    const there = await (await browser.newContext({ baseURL: backend.url })).newPage()
    for (const device of [page, there]) {
      await openSignedIn(device, backend, SHOPPER)
      await open(device)
    }
    await saveThere(there)
    await saveHere(page)
    await expectBoth(page)
  })

test('a retaken quiz that got lost is nobody else’s, and takes back a last allergen', async ({
  page,
  backend,
}) => {
  const signIn = async (email: string) => {
    await press(page, 'Logout')
    await page.getByRole('link', { name: 'Sign In' }).click()
    await field(page, 'Email').fill(email)
    await field(page, 'Password').fill('groceries')
    await press(page, 'Get Started')
    await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible()
    await openMenu(page, 'Update Allergens')
  }
  const nuts = page.getByRole('checkbox', { name: 'Tree Nuts' })
  await openSignedIn(page, backend, SHOPPER)
  await openMenu(page, 'Retake the Quiz')
  await backend.fault({ path: '/profile/onboarding/answer', drop: true })
  await answerQuiz(page, 'Tree Nuts', 'Error sending your answers')
  await signIn('vip@home.example')
  await expect(nuts).not.toBeChecked()
  await press(page, 'Go back')
  await signIn(SHOPPER)
  await expect(nuts).toBeChecked()

  await press(page, 'Go back')
  await press(page, 'Retake the Quiz')
  await answerQuiz(page, 'Tree Nuts')
  await press(page, 'Update Allergens')
  await expect(nuts).not.toBeChecked()
})

test('what a user has changed since the quiz is still there after the next sign-in', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend, SHOPPER)
  await openMenu(page, 'Retake the Quiz')
  await answerQuiz(page, 'Tree Nuts')
  await press(page, 'Update Allergens')
  await tick(page, 'Milk')
  await save(page)
  await expect(page.getByText('Allergens were saved successfully!')).toBeVisible()
  await press(page, 'Go back')
  await press(page, 'Logout')

  await page.getByRole('link', { name: 'Sign In' }).click()
  await field(page, 'Email').fill(SHOPPER)
  await field(page, 'Password').fill('groceries')
  await press(page, 'Get Started')
  await openTab(page, 'My profile')
  await press(page, 'Update Allergens')
  for (const name of ['Milk', 'Tree Nuts']) await expect(page.getByRole('checkbox', { name })).toBeChecked()
})
