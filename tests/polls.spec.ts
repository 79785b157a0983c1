import { button, expect, openSignedIn, press, test } from './journey'

const VOTE = '/catalog/navigation/poll/vote'

test('the weekly poll is answered once, at the second attempt', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'shopper@home.example')
  await press(page, 'Take a Weekly Poll')
  await expect(button(page, 'Submit')).toBeDisabled()
  await page.getByRole('radio', { name: 'Baby food' }).click()
  await page.getByRole('radio', { name: 'Spices' }).click()

  // The poll is closed and opened again while the first vote is on its way.
  await backend.fault({ path: VOTE, held: true, json: { status: 'failed' }, times: 1 })
  await press(page, 'Submit')
  await press(page.getByRole('dialog'), 'Close')
  await press(page, 'Take a Weekly Poll')
  await page.getByRole('radio', { name: 'Spices' }).click()
  await press(page, 'Submit')
  await backend.release()
  await expect(page.getByText('Something went wrong!')).toBeVisible()
  expect(await backend.requests(VOTE)).toHaveLength(1)

  await press(page, 'Take a Weekly Poll')
  await page.getByRole('radio', { name: 'Spices' }).click()
  await press(page, 'Submit')
  await expect(page.getByText('Thank you for completing the survey!')).toBeVisible()
  await expect(button(page, 'Take a Weekly Poll')).toHaveCount(0)
  expect((await backend.requests(VOTE)).map(({ json }) => json)).toEqual([
    { optionsIds: [3_500_014] },
    { optionsIds: [3_500_014] },
  ])
  await page.reload()
  await expect(page.getByText('Have allergens?')).toBeVisible()
  await expect(button(page, 'Take a Weekly Poll')).toHaveCount(0)
})
