/*
 * Playwright checks of the queue rows that staff accounts get in their menus and of the screens
 * those rows open. Each test signs in with a staff address, walks down a menu path and identifies
 * the screen it reaches by its heading.
 */
import { button, expect, openMenu, openSignedIn, press, test } from './journey'

test('an admin finds the queue of photo proposals with what waits in it', async ({ page, backend }) => {
  // The button shows the pending count first and the remainder second: 5 pending out of 12 leaves
  // 7, hence "5 | 7".
  const proposals = { status: 'success', list: [], total: 12, pendingTotal: 5 }
  await backend.fault({ path: '/admin/listImageProposals', json: proposals })
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products')

  const photos = button(page, 'Image Proposals 5 | 7')
  // Held for 700 ms, this button explains its two numbers; the plain click that follows opens the
  // queue.
  await photos.click({ delay: 700 })
  await expect(page.getByText('Pending Approval products | TA/Not TA status products')).toBeVisible()
  await photos.click()
  await expect(page.getByRole('heading', { name: 'Image Proposals' })).toBeVisible()

  await press(page, 'Go back')
  await button(page, /^Priority Items for Approval/).click({ delay: 700 })
  await expect(page.getByRole('heading', { name: 'Priority Items for Approval' })).toBeVisible()
})

for (const [email, own, others] of [
  ['dataentry@work.example', /^Priority Items for Editing/, /^Priority Items for Approval/],
  ['promoted@work.example', /^Priority Items for Approval/, /^Priority Items for Editing/],
] as const)
  test(`${email} gets the queues of the role`, async ({ page, backend }) => {
    await openSignedIn(page, backend, email)
    await openMenu(page, 'Data Entry')
    await expect(button(page, others)).toHaveCount(0)
    await press(page, own)
    await expect(page.getByRole('heading', { name: own })).toBeVisible()
  })
