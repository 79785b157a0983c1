import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import { type Backend, expect, loggedEvents, openSignedIn, test } from './journey'

const PROMOTED = 'promoted@work.example'
const LEAD = 'lead@work.example'

const controls = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const alert = page.getByRole('alertdialog')
  return {
    button,
    alert,
    press: (name: string | RegExp) => button(name).click(),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    answer: async (text: string) => {
      await alert.getByRole('button', { name: text }).click()
      // A closing alert keeps the focus, and would get what is typed.
      await expect(alert).toBeHidden()
    },
    toggle: (name: string) => page.getByRole('switch', { name }).click(),
    choose: (name: string) => page.getByRole('checkbox', { name, exact: true }).click(),
    decide: async (status: string) => {
      await button(/^Approval Status/).click()
      await page.getByRole('radio', { name: status, exact: true }).click()
    },
  }
}

const openMenu = async (page: Page, backend: Backend, email: string, ...path: string[]) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const name of path) await page.getByRole('button', { name }).click()
}

/** During a sync of ingredients the app asks before it saves. Here the answer is no. */
const giveUpDuringSync = async (page: Page, write: string) => {
  const { press, alert, answer } = controls(page)
  await page.evaluate(() => localStorage.setItem('@ingredientsSync', Date()))
  await press(write)
  await expect(alert).toContainText('The updates may not be applied')
  await answer('Ok')
  await page.evaluate(() => localStorage.removeItem('@ingredientsSync'))
}

const seeAsShopper = async (page: Page, backend: Backend, id: string) => {
  const shopper = await page.context().browser()?.newPage({ baseURL: backend.url })
  if (!shopper) throw new Error('The browser has gone')
  await openSignedIn(shopper, backend, 'shopper@home.example', `/product/${obfuscateId(id)}`)
  return shopper
}

/** The product as staff get it from the server. */
const readProduct = async (backend: Backend, id: string) => {
  const { access_token } = await backend.signIn(LEAD)
  const headers = { Authorization: `Bearer ${access_token}` }
  const { product } = await (await fetch(`${backend.url}/employee/product/id/${id}`, { headers })).json()
  return product
}

const readPicture = async (backend: Backend, name: string) =>
  Buffer.from(await (await fetch(`${backend.url}/images/${name}.png`)).arrayBuffer())

const lastForm = async (backend: Backend, path: string) =>
  Object.fromEntries((await backend.requests(path)).at(-1)?.form ?? [])

// Long journeys, on a machine that may be busy with others.
test.beforeEach(() => test.slow())

test('data entry chooses among the photos that shoppers sent, and shoppers see the choice', async ({
  page,
  backend,
}) => {
  const save = '/promoteddataentry/product/imageProposal/update'
  const { button, press, field, alert, answer, choose, decide } = controls(page)
  const proposed = await readPicture(backend, 'submission/370025-product')
  await openMenu(page, backend, PROMOTED, 'Data Entry', 'Image Proposals')
  await press(/^Tomato Wraps, Club Pack/)

  await press('External Data')
  for (const name of ['Photo', 'Ingredients']) await choose(name)
  await press('Take external data')
  await expect(button('Take external data')).toBeHidden()
  await choose('Primary Photo 1')
  await decide('Tovin Approved')
  await field('Claims').fill('Stone ground')

  await giveUpDuringSync(page, 'Approve')
  expect(await backend.requests(save)).toEqual([])
  await backend.fault({ path: save, json: { error: 'Locked' } })
  await press('Approve')
  await expect(alert).toContainText('{"error":"Locked"}')
  await answer('OK')
  await backend.fault({ path: save, drop: true })
  await press('Approve')
  await answer('OK')
  expect((await loggedEvents(page)).filter(({ name }) => name.startsWith('de_save'))).toEqual([])
  await press('Approve')
  await expect(button('Go to Next Item')).toBeVisible()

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
  await press('Go to Next Item')
  await expect(field('name')).toHaveValue('Wildflower Honey, Club Pack')
  await giveUpDuringSync(page, 'Doubt')
  await press('Doubt')
  await press('View Image Proposals')

  // This one is judged already. People don't wait until its photos are deleted.
  await press(/^Almond Honey Granola/)
  await expect(button('Doubt')).toHaveCount(0)
  await backend.fault({ path: '/employee/imageProposals/delete/*', held: true })
  await press('Delete')
  await press('Cancel')
  await expect(button(/^Almond Honey Granola/)).toBeVisible()
  await backend.release()
  await expect(button(/^Almond Honey Granola/)).toHaveCount(0)

  await press('Go back')
  await press(/^Questionable Products/)
  await press(/^Wildflower Honey/)
  await press('Approve')
  await answer('Approve')
  await press('Go to Next Item')
  await expect(field('name')).not.toHaveValue(/^Wildflower Honey/)
  await press('Approve')
  await answer('Approve')
  await press('View Questionable Products')
  await expect(button(/^Wildflower Honey/)).toHaveCount(0)
  expect(await lastForm(backend, save)).toMatchObject({ from: 'Questionable' })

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
  const { button, press, field, alert, answer } = controls(page)
  const before = await readProduct(backend, '400005')
  await openMenu(page, backend, PROMOTED, 'Data Entry', 'D. E. Edits')
  await press(/^Done by/)
  await page.getByRole('radio', { name: 'Ines Marlow' }).click()
  await press(/^Light Peach Yogurt/)

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Change Primary Photo')])
  await chooser.setFiles('assets/readme.png')
  await field('name').fill('Peach Yogurt')
  await backend.fault({ path: save, json: { error: 'Locked' } })
  await press('Save')
  await expect(alert).toContainText('{"error":"Locked"}')
  await answer('OK')
  await backend.fault({ path: save, drop: true })
  await press('Save')
  await answer('OK')
  await expect(field('name')).toHaveValue('Peach Yogurt')

  // During a slow save people go back to the list, which still holds the old record.
  await backend.fault({ path: save, held: true })
  await button('Save').dblclick()
  await press('Cancel')
  await Promise.all([page.waitForResponse(`**${save}`), backend.release()])
  expect(await backend.requests(save)).toHaveLength(3)
  const photo = await readPicture(backend, `product/${before.upc}-large`)

  await press(/^Light Peach Yogurt/)
  await expect(field('name')).toHaveValue('Peach Yogurt')
  await field('Exception').fill('For this summer only')
  await press('Save')
  await press('Go to Next Item')
  await expect(field('name')).not.toHaveValue('Peach Yogurt')
  await press('Save')
  await press('View Completed Products List')
  await expect(button(/^Done by/)).toBeVisible()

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
  const { button, press, field, alert, answer, toggle } = controls(page)
  const setLink = async (link: string) => {
    await toggle('Amazon Sellable')
    await field('Amazon Sellable Link').fill(link)
  }
  await openMenu(page, backend, LEAD, 'Admin Panel', 'Marketing', 'Amazon Sellable Products')
  await press(/^Garlic Herb Butter/)
  await setLink('butter')
  await giveUpDuringSync(page, 'Save')
  expect(await backend.requests(save)).toEqual([])
  await press('Save')
  await expect(alert).toContainText('The link is no web address')
  await answer('OK')
  await field('Amazon Sellable Link').fill('https://retailer.example/butter')
  await press('Save')
  await press('View Amazon Sellable List')

  await page.getByPlaceholder('Search for products').fill('vanilla')
  const found = button(/vanilla/i)
  await found.first().click()
  const first = await field('name').inputValue()
  await press('Save')

  // Search results lack most fields: the next product opens once all are there.
  await backend.fault({ path: '/employee/product/id/*', status: 500, json: {} })
  await press('Skip and Go to Next Item')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press('Skip and Go to Next Item')
  await expect(field('name')).not.toHaveValue(first)
  await setLink('https://retailer.example/vanilla')
  await press('Save')
  await expect(button('Back to Admin Panel')).toBeVisible()
  const { id } = await lastForm(backend, save)

  for (const [product, link] of [
    ['400028', 'https://retailer.example/butter'],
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
