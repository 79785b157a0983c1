import { obfuscateId } from '#/app/sharedLinkId'
import { expect, openSignedIn, test } from './journey'

const REPORT = '/catalog/lookup/reportIssue'

test('a wrong product is reported once, after a refusal and a lost connection', async ({ page, backend }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  const option = (name: string) => page.getByRole('checkbox', { name })
  await openSignedIn(page, backend, 'admin@work.example', `/product/${obfuscateId('400006')}`)
  await button('Report Issue').click()

  await button('Submit Issue').click()
  await expect(page.getByText('Issues can not be empty')).toBeVisible()

  await option('Everything (Wrong Item)').click()
  await option('Image').click()
  await expect(option('Everything (Wrong Item)')).not.toBeChecked()
  await option('Image').click()
  await backend.fault({ path: REPORT, status: 400, json: { description: 'Reported already' } })
  await button('Submit Issue').click()
  await expect(page.getByRole('alertdialog')).toContainText('Reported already')
  await button('OK').click()
  await backend.fault({ path: REPORT, drop: true })
  await button('Submit Issue').click()
  await expect(page.getByRole('alertdialog')).toContainText('Something went wrong')
  await button('OK').click()

  const before = (await backend.requests(REPORT)).length
  await backend.fault({ path: REPORT, delayMs: 500 })
  await button('Submit Issue').dblclick()
  await expect(page.getByText('Your issue has been submitted!')).toBeVisible()
  await expect(button('Report Issue')).toBeVisible()
  const sent = (await backend.requests(REPORT)).slice(before)
  expect(sent.map(({ form }) => form)).toEqual([
    [
      ['upc', expect.stringMatching(/^\d+$/)],
      ['issues', 'wrong_name,wrong_ingredients,incorrectly_approved,wrong_image'],
    ],
  ])
})
