import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import {
  type Backend,
  button,
  expect,
  expectAlert,
  expectSent,
  field,
  loggedEvents,
  openMenu,
  openSignedIn,
  press,
  test,
} from './journey'
import {
  decide,
  fillProduct,
  giveUpDuringSync,
  readPicture,
  readProduct,
  saveBeforeFailedReads,
} from './productEditor'

const PROMOTED = 'promoted@work.example'
const LEAD = 'lead@work.example'

const choose = (page: Page, photo: string) => page.getByRole('checkbox', { name: photo, exact: true }).click()

const seeAsShopper = async (page: Page, backend: Backend, id: string) => {
  const shopper = await page.context().browser()?.newPage({ baseURL: backend.url })
  if (!shopper) throw new Error('The browser has gone')
  await openSignedIn(shopper, backend, 'shopper@home.example', `/product/${obfuscateId(id)}`)
  return shopper
}

const lastForm = async (backend: Backend, path: string) =>
  Object.fromEntries((await backend.requests(path)).at(-1)?.form ?? [])

// Long journeys, on a machine that may be busy with others.
test.beforeEach(() => test.slow())

test('data entry chooses among the photos that shoppers sent, and shoppers see the choice', async ({
  page,
  backend,
}) => {
  const save = '/promoteddataentry/product/imageProposal/update'
  const proposed = await readPicture(backend, 'submission/370025-product')
  await openSignedIn(page, backend, PROMOTED)
  await openMenu(page, 'Data Entry', 'Image Proposals')
  await press(page, /^Tomato Wraps, Club Pack/)

  await press(page, 'External Data')
  for (const name of ['Photo', 'Ingredients']) await choose(page, name)
  await press(page, 'Take external data')
  await expect(button(page, 'Take external data')).toBeHidden()
  await choose(page, 'Primary Photo 1')
  await decide(page, 'Tovin Approved')
  await field(page, 'Claims').fill('Stone ground')

  await giveUpDuringSync(page, 'Approve')
  expect(await backend.requests(save)).toEqual([])
  await backend.fault({ path: save, json: { error: 'Locked' } })
  await press(page, 'Approve')
  await expectAlert(page, '{"error":"Locked"}')
  await backend.fault({ path: save, drop: true })
  await press(page, 'Approve')
  await press(page, 'OK')
  expect((await loggedEvents(page)).filter(({ name }) => name.startsWith('de_save'))).toEqual([])
  await press(page, 'Approve')
  await expect(button(page, 'Go to Next Item')).toBeVisible()

  const sent = await lastForm(backend, save)
  expect(sent).toMatchObject({ approvalStatus: 'approved', claims: 'Stone ground', from: 'ImageProposals' })
  const [saved] = (await loggedEvents(page)).filter(({ name }) => name.startsWith('de_save'))
  expect(saved).toEqual({
    name: 'de_save',
    params: {
      productName: expect.stringMatching(/^\d+$/),
      email: PROMOTED,
      timestamp: expect.stringMatching(/GMT$/),
      source: 'ImageProposals',
      changedFields: '["claims","largeImage","ingredients"]',
    },
  })

  // The next product needs a closer look, so it moves to another queue, which also has products without new photos.
  await press(page, 'Go to Next Item')
  await expect(field(page, 'name')).toHaveValue('Wildflower Honey, Club Pack')
  await giveUpDuringSync(page, 'Doubt')
  await press(page, 'Doubt')
  await press(page, 'View Image Proposals')

  // This one is judged already. People don't wait until its photos are deleted.
  await press(page, /^Almond Honey Granola/)
  await expect(button(page, 'Doubt')).toHaveCount(0)
  await backend.fault({ path: '/employee/imageProposals/delete/*', held: true })
  await press(page, 'Delete')
  await press(page, 'Cancel')
  await expect(button(page, /^Almond Honey Granola/)).toBeVisible()
  await backend.release()
  await expect(button(page, /^Almond Honey Granola/)).toHaveCount(0)

  await press(page, 'Go back')
  await press(page, /^Questionable Products/)
  await press(page, /^Wildflower Honey/)
  await press(page, 'Approve')
  await expectAlert(page, 'No Primary Image Selected', 'Approve')
  await press(page, 'Go to Next Item')
  await expect(field(page, 'name')).not.toHaveValue(/^Wildflower Honey/)
  const typed = await fillProduct(page)
  await press(page, 'Approve')
  await expectAlert(page, 'No Primary Image Selected', 'Approve')
  await press(page, 'View Questionable Products')
  await expect(button(page, /^Wildflower Honey/)).toHaveCount(0)
  expect(await lastForm(backend, save)).toMatchObject({ from: 'Questionable' })
  await expectSent(backend, save, typed)

  const shopper = await seeAsShopper(page, backend, '401005')
  await expect(shopper.getByText('Stone ground')).toBeVisible()
  await shopper.close()
  const { upc } = await readProduct(backend, '401005')
  expect(await readPicture(backend, `product/${upc}-large`)).toEqual(proposed)
})

test('a finished edit is found by its person and corrected twice, and nothing is lost', async ({
  page,
  backend,
}) => {
  const save = '/promoteddataentry/product/update'
  const before = await readProduct(backend, '400005')
  await openSignedIn(page, backend, PROMOTED)
  await openMenu(page, 'Data Entry', 'D. E. Edits')
  await press(page, /^Done by/)
  await page.getByRole('radio', { name: 'Ines Marlow' }).click()
  await press(page, /^Light Peach Yogurt/)

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Change Primary Photo')])
  await chooser.setFiles('assets/readme.png')
  await field(page, 'name').fill('Peach Yogurt')
  await backend.fault({ path: save, json: { error: 'Locked' } })
  await press(page, 'Save')
  await expectAlert(page, '{"error":"Locked"}')
  await backend.fault({ path: save, drop: true })
  await press(page, 'Save')
  await press(page, 'OK')
  await expect(field(page, 'name')).toHaveValue('Peach Yogurt')

  // During a slow save people go back to the list, which still holds the old record.
  await backend.fault({ path: save, held: true })
  await button(page, 'Save').dblclick()
  await press(page, 'Cancel')
  await Promise.all([page.waitForResponse(`**${save}`), backend.release()])
  expect(await backend.requests(save)).toHaveLength(3)
  const photo = await readPicture(backend, `product/${before.upc}-large`)

  await press(page, /^Light Peach Yogurt/)
  await expect(field(page, 'name')).toHaveValue('Peach Yogurt')
  await field(page, 'Exception').fill('For this summer only')
  await press(page, 'Save')
  await press(page, 'Go to Next Item')
  await expect(field(page, 'name')).not.toHaveValue('Peach Yogurt')
  const typed = await fillProduct(page)
  await press(page, 'Save')
  await press(page, 'View Completed Products List')
  await expectSent(backend, save, typed)
  await expect(button(page, /^Done by/)).toBeVisible()

  const now = { ...before, name: 'Peach Yogurt', approvalStatusException: 'For this summer only' }
  expect(await readProduct(backend, '400005')).toEqual({
    ...now,
    latestUpdateUserProfileId: expect.anything(),
    promotedDataEntryRecentUserProfileId: expect.anything(),
  })
  expect(await readPicture(backend, `product/${before.upc}-large`)).toEqual(photo)
})

test('a link to the online retailer is set, from the list and from a search, and shoppers follow it', async ({
  page,
  backend,
}) => {
  const save = '/admin/product/update'
  const setLink = async (link: string) => {
    await page.getByRole('switch', { name: 'Amazon Sellable' }).click()
    await field(page, 'Amazon Sellable Link').fill(link)
  }
  await openSignedIn(page, backend, LEAD)
  await openMenu(page, 'Admin Panel', 'Marketing', 'Amazon Sellable Products')
  await press(page, /^Apple Pie Bar/)
  await setLink('bar')
  await giveUpDuringSync(page, 'Save')
  expect(await backend.requests(save)).toEqual([])
  await press(page, 'Save')
  await expectAlert(page, 'The link is no web address')
  const typed = await fillProduct(page, { 'Amazon Sellable Link': 'https://retailer.example/bar' })
  await press(page, 'Save')
  await press(page, 'View Amazon Sellable List')
  await expectSent(backend, save, typed)

  await field(page, 'Search for products').fill('vanilla')
  const found = button(page, /vanilla/i)
  await found.first().click()
  const first = await field(page, 'name').inputValue()

  // Search results lack most fields: the next product opens once all are there.
  await saveBeforeFailedReads(page, backend, save)
  await press(page, 'Skip and Go to Next Item')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'Skip and Go to Next Item')
  await expect(field(page, 'name')).not.toHaveValue(first)
  await setLink('https://retailer.example/vanilla')
  await press(page, 'Save')
  await expect(button(page, 'Back to Admin Panel')).toBeVisible()
  const { id } = await lastForm(backend, save)

  for (const [product, link] of [
    ['400163', 'https://retailer.example/bar'],
    [String(id), 'https://retailer.example/vanilla'],
  ] as const) {
    const shopper = await seeAsShopper(page, backend, product)
    await expect(shopper.getByRole('link', { name: 'Buy on Amazon' })).toBeVisible()
    await shopper.close()
    expect(await readProduct(backend, product)).toMatchObject({
      isAmazonSellable: true,
      amazonSellableLink: link,
    })
  }
})
