import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import {
  type Backend,
  button,
  expect,
  loggedEvents,
  loseAnswer,
  openMenu,
  openSignedIn,
  openTab,
  press,
  test,
} from './journey'

const SHOPPER = 'shopper@home.example'
const LISTS = '/profile/favorites/v2/list'

const list = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

const openProduct = (page: Page, backend: Backend, id: string) =>
  openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId(id)}`)

test('a shopper rates a product, changes the stars and takes them back', async ({ page, backend }) => {
  await backend.fault({ path: '*/product/rate', times: 1, json: { status: 'failed', messages: ['No'] } })
  await openProduct(page, backend, '400007')
  await expect(page.getByText('(13)')).toBeVisible()
  const open = button(page, 'Tap to add a rating for this product')
  const rate = async (stars: string) => {
    await page.getByRole('checkbox', { name: stars, exact: true }).click()
    await press(page, 'Rate')
  }

  await open.click()
  await rate('5 stars')
  await expect(page.getByText('Oops! Something went wrong.')).toBeVisible()
  await press(page, 'Rate')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByText('(14)')).toBeVisible()
  await expect(page.getByText('2.9', { exact: true })).toBeVisible()

  await open.click()
  await rate('1 star')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByText('2.6', { exact: true })).toBeVisible()

  await open.click()
  await press(page, 'Remove rating')
  await expect(button(page, 'Remove rating')).toBeHidden()
  await expect(button(page, 'Rate')).toBeDisabled()
  await expect(page.getByText('(13)')).toBeVisible()

  const events = (await loggedEvents(page)).filter(({ name }) => name.startsWith('product_rating'))
  const params = { upc: expect.stringMatching(/^\d+$/), timestamp: expect.any(String) }
  expect(events).toEqual([
    { name: 'product_rating_first', params: { ...params, ratingValue: 5, status: 'failed' } },
    { name: 'product_rating_first', params: { ...params, ratingValue: 5, status: 'success' } },
    { name: 'product_rating_updated', params: { ...params, ratingValue: 1, status: 'success' } },
    { name: 'product_rating_removed', params: { ...params, ratingValue: 1, status: 'success' } },
  ])
})

test('stars are put right although the answer to the wrong ones got lost', async ({ page, backend }) => {
  const path = '/catalog/navigation/product/rate'
  await (await backend.visitor(SHOPPER)).call('POST', path, { productId: '400007', rating: 5 })
  await openProduct(page, backend, '400007')
  await button(page, 'Tap to add a rating for this product').click()
  await loseAnswer(page, `**${path}`)
  for (const stars of ['1 star', '5 stars']) {
    await page.getByRole('checkbox', { name: stars, exact: true }).click()
    await press(page, 'Rate')
  }
  await expect(page.getByRole('dialog')).toBeHidden()
  expect((await backend.requests(path)).at(-1)?.json).toMatchObject({ rating: 5 })
})

test('a product goes into three lists at once, and a refusal leaves the lists as they were', async ({
  page,
  backend,
}) => {
  const names = ['Favorites', 'Party', 'Weekly Shop']
  const addToAll = async () => {
    await button(page, 'Add to favorites').first().click()
    for (const name of names) {
      await expect(list(page, name)).not.toBeChecked()
      await list(page, name).click()
    }
    await press(page, 'Done')
    await expect(button(page, 'Done')).toBeHidden()
  }
  await openProduct(page, backend, '400007')
  await backend.fault({ path: `${LISTS}/update`, times: 1, json: { status: 'failed' } })
  await addToAll()
  await expect(page.getByText('Something went wrong')).toBeVisible()

  await backend.fault({ path: `${LISTS}/update`, times: 1, held: true })
  await addToAll()
  await button(page, 'Add to favorites').first().click()
  await list(page, 'Lunch Boxes').click()
  await expect(button(page, 'Done')).toBeDisabled()
  await backend.release()
  await expect(list(page, 'Party')).toBeChecked()
  for (const name of names) await expect(list(page, name)).toBeChecked()

  const [, change] = await backend.requests(`${LISTS}/update`)
  expect(change?.json).toEqual({
    id: '400007',
    listsToAdd: [],
    listsIdsToAdd: [expect.any(String), expect.any(String), expect.any(String)],
    listsIdsToDelete: [],
  })
})

test('of two open products only the one in front asks for its lists', async ({ page, backend }) => {
  const asked = async () => (await backend.requests(LISTS)).map(({ query }) => query.productId)
  await openProduct(page, backend, '400007')
  await button(page, 'Add to favorites').first().click()
  await expect(list(page, 'Favorites')).not.toBeChecked()
  await press(page, 'Close')

  await openMenu(page, 'My Lists')
  await press(page, 'Favorites')
  await press(page, 'Plain Yogurt')
  await button(page, 'Add to favorites').first().click()
  await expect(list(page, 'Favorites')).toBeChecked()
  await press(page, 'Close')

  await openTab(page, 'Home')
  await button(page, 'Add to favorites').first().click()
  await expect(list(page, 'Favorites')).not.toBeChecked()
  expect(await asked()).toEqual(['400007', undefined, '400001', '400007'])
})

test('each shop button opens its own shop, outside the app', async ({ page, backend }) => {
  const shops = { 'Shop now': `${backend.url}/?own`, 'Buy on Amazon': `${backend.url}/?retailer` }
  const product = {
    id: '400007',
    isSellable: true,
    sellableLink: shops['Shop now'],
    isAmazonSellable: true,
    amazonSellableLink: shops['Buy on Amazon'],
  }
  await backend.fault({ path: '/catalog/lookup/id/*', json: { status: 'success', product } })
  await openProduct(page, backend, '400007')
  for (const [name, link] of Object.entries(shops)) {
    const shop = page.waitForEvent('popup')
    await page.getByRole('link', { name, exact: true }).click()
    expect((await shop).url()).toBe(link)
  }
})
