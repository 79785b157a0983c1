import type { Page } from '@playwright/test'
import { expect, openSignedIn, test } from './journey'

const row = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

const openMenu = async (page: Page, ...path: string[]) => {
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const name of path) await row(page, name).click()
}

test('an admin finds the queue of photo proposals with what waits in it', async ({ page, backend }) => {
  const proposals = { status: 'success', list: [], total: 12, pendingTotal: 5 }
  await backend.fault({ path: '/admin/listImageProposals', json: proposals })
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products')

  const photos = row(page, 'Image Proposals 5 | 7')
  await photos.click({ delay: 700 })
  await expect(page.getByText('Pending Approval products | TA/Not TA status products')).toBeVisible()
  await photos.click()
  await expect(page.getByRole('heading', { name: 'Image Proposals' })).toBeVisible()

  await row(page, 'Go back').click()
  await row(page, 'Priority Items for Approval').click({ delay: 700 })
  await expect(page.getByRole('heading', { name: 'Priority Items for Approval' })).toBeVisible()
})

for (const [email, own, others] of [
  ['dataentry@work.example', 'Priority Items for Editing', 'Priority Items for Approval'],
  ['promoted@work.example', 'Priority Items for Approval', 'Priority Items for Editing'],
] as const)
  test(`${email} gets the queues of the role`, async ({ page, backend }) => {
    await openSignedIn(page, backend, email)
    await openMenu(page, 'Data Entry')
    await expect(row(page, others)).toHaveCount(0)
    await row(page, own).click()
    await expect(page.getByRole('heading', { name: own })).toBeVisible()
  })
