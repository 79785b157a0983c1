import type { Page } from '@playwright/test'
import { openTool } from './curation'
import {
  button,
  dragRow,
  expect,
  expectAlert,
  expectSent,
  field,
  fillAll,
  loseAnswer,
  openSignedIn,
  press,
  test,
} from './journey'

const ADMIN = 'admin@work.example'

const toggle = (page: Page, name: string) => page.getByRole('switch', { name }).click()

test.beforeEach(() => test.slow())

test('a poll is written, answered, changed and deleted', async ({ page, backend, browser }) => {
  const answers = field(page, 'Answer')
  await openTool(page, backend, ADMIN, 'Weekly Polls')
  await expect(button(page, 'What should we review next?, current')).toBeVisible()
  await press(page, 'Add')
  await field(page, 'name').fill('Which grain?')
  for (const text of ['Oats', 'Rye', '']) {
    await press(page, 'Add Answers options')
    await answers.last().fill(text)
  }
  await toggle(page, 'Active')
  await toggle(page, 'Single Select Answer')

  await press(page, 'Save')
  await expectAlert(page, 'Please enter a question and its answers')
  await answers.last().fill('Spelt')
  await dragRow(page, answers.last(), answers.first())
  await expect(answers.first()).toHaveValue('Spelt')
  await loseAnswer(page, '**/admin/poll/create')
  await press(page, 'Save')
  await expectAlert(page, 'No connection. Please try again.')
  await backend.fault({ path: '/admin/poll/update', times: 1, held: true })
  await press(page, 'Save')
  await expect(button(page, 'Save')).toBeDisabled()
  await backend.release()
  await press(page, 'View Weekly Polls List')
  await expect(button(page, 'What should we review next?, active')).toBeVisible()
  await expect(button(page, 'Which grain?, current')).toHaveCount(1)

  const shopper = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(shopper, backend, 'shopper@home.example')
  await press(shopper, 'Take a Weekly Poll')
  await expect(shopper.getByRole('radio')).toHaveText(['Spelt', 'Oats', 'Rye'])
  await shopper.getByRole('radio', { name: 'Rye' }).click()
  await press(shopper, 'Submit')
  await expect(shopper.getByText('Thank you for completing the survey!')).toBeVisible()

  await backend.fault({ path: '/admin/poll/*', times: 1, drop: true })
  await press(page, 'Which grain?, current')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'Go back')
  await press(page, 'Which grain?, current')
  await expect(page.getByText('100.00% (1)')).toBeVisible()
  await press(page, 'Remove Oats')
  const typed = await fillAll(page, { name: 'Which flour?' })
  await backend.fault({ path: '/admin/poll/update', times: 1, drop: true })
  await press(page, 'Update')
  await expectAlert(page, 'Something went wrong')
  await press(page, 'Update')
  await press(page, 'View Weekly Polls List')
  await expectSent(backend, '/admin/poll/update', typed)
  await press(page, 'Which flour?, current')
  await expect(answers).toHaveCount(2)

  await press(page, 'Delete Poll')
  await expectAlert(page, 'The poll will be deleted', 'Cancel')
  await press(page, 'Delete Poll')
  await expectAlert(page, 'The poll will be deleted', 'Delete')
  await expect(button(page, 'What should we review next?, current')).toBeVisible()
  await expect(page.getByText('Which flour?')).toHaveCount(0)
})

test('the quiz gets a question, another order and another answer', async ({ page, backend, browser }) => {
  await openTool(page, backend, ADMIN, 'Onboarding Questions')
  await dragRow(
    page,
    button(page, 'Who do you cook for?, active'),
    button(page, 'What brings you here?, active'),
  )
  await expect(page.getByText('Onboarding questions order is updated')).toBeVisible()

  // An update without the answers would delete them.
  await backend.fault({ path: '/admin/onboarding/*', times: 1, drop: true })
  await press(page, 'Where do you shop?, active')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(button(page, 'Update')).toBeDisabled()
  await press(page, 'Go back')
  await press(page, 'Where do you shop?, active')
  await expect(field(page, 'Answer').first()).not.toBeEditable()
  await press(page, 'Add Answers')
  await expect(button(page, 'Add Answers')).toBeDisabled()
  await field(page, 'Answer').last().fill('At the farm')
  await press(page, 'Update')
  await press(page, 'View Onboarding Questions List')

  await press(page, 'Add')
  await press(page, 'Add Answers')
  const typed = await fillAll(page, { Question: 'Sweet or salty?' })
  await press(page, 'Number of columns, 1')
  await page.getByRole('radio', { name: '2' }).click()
  await toggle(page, 'Active')
  await press(page, 'Save')
  await press(page, 'Back to Admin Panel')
  await expectSent(backend, '/admin/onboarding/create', typed)
  await expect(button(page, 'Marketing')).toBeVisible()

  const newcomer = await browser.newPage({ baseURL: backend.url })
  await newcomer.goto('/')
  await press(newcomer, 'Get Started')
  await expect(newcomer.getByRole('heading')).toHaveText([
    'Who do you cook for?',
    'What brings you here?',
    'Where do you shop?',
    'Which ingredients do you avoid?',
    'Sweet or salty?',
  ])
  await expect(newcomer.getByRole('checkbox', { name: 'At the farm' })).toBeAttached()
})
