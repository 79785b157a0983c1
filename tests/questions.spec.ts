import type { Browser, Page } from '@playwright/test'
import { type Backend, dragRow, expect, openSignedIn, test } from './journey'

const controls = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const alert = page.getByRole('alertdialog')
  return {
    button,
    alert,
    press: (name: string | RegExp) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    toggle: (name: string) => page.getByRole('switch', { name }).click(),
    choose: (name: string) => page.getByRole('radio', { name, exact: true }).click(),
    answer: (text: string) => alert.getByRole('button', { name: text, exact: true }).click(),
  }
}

const openQuestions = async (page: Page, backend: Backend, row: string) => {
  await openSignedIn(page, backend, 'admin@work.example')
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const name of ['Admin Panel', 'Marketing', row]) await controls(page).press(name)
}

/** Somebody else opens the app. */
const openAnew = async (browser: Browser, backend: Backend, email?: string) => {
  const page = await browser.newPage({ baseURL: backend.url })
  await (email ? openSignedIn(page, backend, email) : page.goto('/'))
  return page
}

test.beforeEach(() => test.slow())

test('a poll is written, answered, changed and deleted', async ({ page, backend, browser }) => {
  const { button, alert, press, field, toggle, answer } = controls(page)
  const answers = field('Answer')
  await openQuestions(page, backend, 'Weekly Polls')
  await expect(button('What should we review next?, current')).toBeVisible()
  await press('Add')
  await field('name').fill('Which grain?')
  for (const text of ['Oats', 'Rye', '']) {
    await press('Add Answers options')
    await answers.last().fill(text)
  }
  await toggle('Active')
  await toggle('Single Select Answer')

  await press('Save')
  await expect(alert).toContainText('Please enter a question and its answers')
  await answer('OK')
  await answers.last().fill('Spelt')
  await dragRow(page, answers.last(), answers.first())
  await expect(answers.first()).toHaveValue('Spelt')
  await backend.fault({ path: '/admin/poll/create', times: 1, held: true })
  await press('Save')
  await expect(button('Save')).toBeDisabled()
  await backend.release()
  await press('View Weekly Polls List')
  await expect(button('What should we review next?, active')).toBeVisible()

  const shopper = await openAnew(browser, backend, 'shopper@home.example')
  await controls(shopper).press('Take a Weekly Poll')
  await expect(shopper.getByRole('radio')).toHaveText(['Spelt', 'Oats', 'Rye'])
  await controls(shopper).choose('Rye')
  await controls(shopper).press('Submit')
  await expect(shopper.getByText('Thank you for completing the survey!')).toBeVisible()

  await press('Which grain?, current')
  await expect(page.getByText('100.00% (1)')).toBeVisible()
  await press('Remove Oats')
  await field('name').fill('Which flour?')
  await backend.fault({ path: '/admin/poll/update', times: 1, drop: true })
  await press('Update')
  await answer('OK')
  await press('Update')
  await press('View Weekly Polls List')
  await press('Which flour?, current')
  await expect(answers).toHaveCount(2)

  await press('Delete Poll')
  await answer('Cancel')
  await press('Delete Poll')
  await answer('Delete')
  await expect(button('What should we review next?, current')).toBeVisible()
  await expect(button(/^Which flour/)).toHaveCount(0)
})

test('the quiz gets a question, another order and another answer', async ({ page, backend, browser }) => {
  const { button, press, field, toggle, choose } = controls(page)
  const first = button('What brings you here?, active')
  await openQuestions(page, backend, 'Onboarding Questions')
  await dragRow(page, button('Who do you cook for?, active'), first)
  await expect(page.getByText('Onboarding questions order is updated')).toBeVisible()

  // An update without the answers would delete them.
  await backend.fault({ path: '/admin/onboarding/*', times: 1, drop: true })
  await press('Where do you shop?, active')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(button('Update')).toBeDisabled()
  await press('Go back')
  await press('Where do you shop?, active')
  await expect(field('Answer').first()).not.toBeEditable()
  await press('Add Answers')
  await expect(button('Add Answers')).toBeDisabled()
  await field('Answer').last().fill('At the farm')
  await press('Update')
  await press('View Onboarding Questions List')

  await press('Add')
  await field('Question').fill('Sweet or salty?')
  await press('Add Answers')
  await field('Answer').fill('Sweet')
  await press('Number of columns, 1')
  await choose('2')
  await toggle('Active')
  await press('Save')
  await press('Back to Admin Panel')
  await expect(button('Marketing')).toBeVisible()

  const newcomer = await openAnew(browser, backend)
  await controls(newcomer).press('Get Started')
  await expect(newcomer.getByRole('heading')).toHaveText([
    'Who do you cook for?',
    'What brings you here?',
    'Where do you shop?',
    'Which ingredients do you avoid?',
    'Sweet or salty?',
  ])
  await expect(newcomer.getByRole('checkbox', { name: 'At the farm' })).toBeAttached()
})
