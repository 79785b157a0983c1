import { obfuscateId } from '#/app/sharedLinkId'
import { button, expect, expectAlert, openSignedIn, press, test } from './journey'

const REPORT = '/catalog/lookup/reportIssue'

test('a wrong product is reported once, after a refusal and a lost connection', async ({ page, backend }) => {
  const option = (name: string) => page.getByRole('checkbox', { name })
  await openSignedIn(page, backend, 'admin@work.example', `/product/${obfuscateId('400006')}`)
  await press(page, 'Report Issue')

  await press(page, 'Submit Issue')
  await expect(page.getByText('Issues can not be empty')).toBeVisible()

  await option('Everything (Wrong Item)').click()
  await option('Image').click()
  await expect(option('Everything (Wrong Item)')).not.toBeChecked()
  await option('Image').click()
  await backend.fault({ path: REPORT, status: 400, json: { description: 'Reported already' } })
  await press(page, 'Submit Issue')
  await expectAlert(page, 'Reported already')
  await backend.fault({ path: REPORT, json: { status: 'failed', messages: ['No such product'] } })
  await press(page, 'Submit Issue')
  await expectAlert(page, 'No such product')
  await backend.fault({ path: REPORT, drop: true })
  await press(page, 'Submit Issue')
  await expectAlert(page, 'Something went wrong')

  const before = (await backend.requests(REPORT)).length
  await backend.fault({ path: REPORT, delayMs: 500 })
  await button(page, 'Submit Issue').dblclick()
  await expect(page.getByText('Your issue has been submitted!')).toBeVisible()
  await expect(button(page, 'Report Issue')).toBeVisible()
  const sent = (await backend.requests(REPORT)).slice(before)
  expect(sent.map(({ form }) => form)).toEqual([
    [
      ['upc', expect.stringMatching(/^\d+$/)],
      ['issues', 'wrong_name,wrong_ingredients,incorrectly_approved,wrong_image'],
    ],
  ])
})

test('nobody has to wait for the answer to a report', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'admin@work.example', `/product/${obfuscateId('400006')}`)
  await press(page, 'Report Issue')
  await page.getByRole('checkbox', { name: 'Name' }).click()
  await backend.fault({ path: REPORT, held: true })
  await press(page, 'Submit Issue')
  await page.getByRole('progressbar', { name: 'Loading' }).waitFor()
  await press(page, 'Go back')
  await expect(button(page, 'Report Issue')).toBeVisible()
})
