import { expect, openSignedIn, test } from './journey'

const VOTE = '/catalog/navigation/poll/vote'

test('the weekly poll is answered once, at the second attempt', async ({ page, backend }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  await openSignedIn(page, backend, 'shopper@home.example')
  await button('Take a Weekly Poll').click()
  await expect(button('Submit')).toBeDisabled()
  await page.getByRole('radio', { name: 'Baby food' }).click()
  await page.getByRole('radio', { name: 'Spices' }).click()

  // The poll is closed and opened again while the first vote is on its way.
  await backend.fault({ path: VOTE, held: true, status: 500, json: { status: 'failed' }, times: 1 })
  await button('Submit').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
  await button('Take a Weekly Poll').click()
  await page.getByRole('radio', { name: 'Spices' }).click()
  await button('Submit').click()
  await backend.release()
  await expect(page.getByText('Something went wrong!')).toBeVisible()
  expect(await backend.requests(VOTE)).toHaveLength(1)

  await button('Take a Weekly Poll').click()
  await page.getByRole('radio', { name: 'Spices' }).click()
  await button('Submit').click()
  await expect(page.getByText('Thank you for completing the survey!')).toBeVisible()
  await expect(button('Take a Weekly Poll')).toHaveCount(0)
  expect((await backend.requests(VOTE)).map(({ json }) => json)).toEqual([
    { optionsIds: [3_500_014] },
    { optionsIds: [3_500_014] },
  ])
  await page.reload()
  await expect(page.getByText('Have allergens?')).toBeVisible()
  await expect(button('Take a Weekly Poll')).toHaveCount(0)
})
