import type { Page } from '@playwright/test'
import { deobfuscateId, obfuscateId } from '#/app/sharedLinkId'
import { type Backend, button, expect, loggedEvents, openLink, openSignedIn, press, test } from './journey'

const SHOPPER = 'shopper@home.example'
const PRODUCT = '/catalog/lookup/id/400001'

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

const openProduct = (page: Page, backend: Backend, email = SHOPPER, id = '400001') =>
  openSignedIn(page, backend, email, `/product/${obfuscateId(id)}`)

test('a related product takes the place of the one that was open, and back leaves the page', async ({
  page,
  backend,
}) => {
  await openProduct(page, backend)
  await expect(heading(page, 'Plain Yogurt')).toBeVisible()
  await press(page, 'Wild Blueberry Yogurt')
  await expect(heading(page, 'Wild Blueberry Yogurt')).toBeInViewport()
  expect(new URL(page.url()).pathname).toBe('/')

  const events = await loggedEvents(page)
  expect(events.filter(({ name }) => /^(product_viewed|recommendations)/.test(name))).toEqual([
    {
      name: 'product_viewed',
      params: { upc: expect.stringMatching(/^\d+$/), name: 'Plain Yogurt', status: 'approved' },
    },
    { name: 'recommendations_pdp', params: { productName: 'Wild Blueberry Yogurt' } },
    { name: 'product_viewed', params: expect.objectContaining({ name: 'Wild Blueberry Yogurt' }) },
  ])
  await press(page, 'Go back')
  await expect(heading(page, 'Wild Blueberry Yogurt')).toHaveCount(0)
  await expect(heading(page, 'Plain Yogurt')).toHaveCount(0)
})

test('a product that does not load says so, and can be left', async ({ page, backend }) => {
  await backend.fault({ path: PRODUCT, times: 9, json: { status: 'failed', messages: ['No such product'] } })
  await openProduct(page, backend)
  await expect(page.getByText('Something went wrong')).toHaveCount(1)
  await expect(page.getByText('Under Review')).toHaveCount(0)
  const asked = (await backend.requests(PRODUCT)).length
  await page.waitForTimeout(500)
  expect(await backend.requests(PRODUCT)).toHaveLength(asked)
  await press(page, 'Go back')
  await expect(button(page, 'Try again')).toHaveCount(0)
})

test('a product that is opened without a connection loads when there is one', async ({ page, backend }) => {
  await openProduct(page, backend)
  await expect(button(page, 'Wild Blueberry Yogurt')).toBeVisible()
  await page.context().setOffline(true)
  await press(page, 'Wild Blueberry Yogurt')
  await press(page, 'Try again')
  await expect(button(page, 'Try again')).toBeVisible()
  await page.context().setOffline(false)
  await expect(heading(page, 'Wild Blueberry Yogurt')).toBeVisible()
})

test('a product that fails to load because the sign-in cannot be renewed is told of too', async ({
  page,
  backend,
}) => {
  await openProduct(page, backend)
  const related = button(page, 'Wild Blueberry Yogurt')
  await related.waitFor()
  await backend.expire({ access: true })
  await backend.fault({ path: '/oauth/token', times: 9, status: 500, json: { error: 'server_error' } })
  await related.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
})

test('an answer that comes after another product was opened changes nothing', async ({ page, backend }) => {
  await backend.fault({ path: PRODUCT, held: true })
  await openProduct(page, backend)
  await expect.poll(() => backend.requests(PRODUCT)).toHaveLength(1)
  const late = page.waitForResponse(`**${PRODUCT}?*`)
  await openLink(page, `/product/${obfuscateId('400003')}`)
  await expect(heading(page, 'Vanilla Bean Yogurt')).toBeVisible()
  await backend.release()
  await late
  await page.waitForTimeout(300)
  await expect(heading(page, 'Vanilla Bean Yogurt')).toBeVisible()
  const viewed = (await loggedEvents(page)).filter(({ name }) => name === 'product_viewed')
  expect(viewed).toMatchObject([{ params: { name: 'Vanilla Bean Yogurt' } }])
})

test('the link of a product opens it again', async ({ page, backend }) => {
  await openProduct(page, backend)
  await press(page, 'Share this product')
  const link = await page.getByRole('alertdialog').getByText('/product/').innerText()
  expect(deobfuscateId(link.slice(link.lastIndexOf('/') + 1))).toBe('400001')
  expect((await loggedEvents(page)).at(-1)).toEqual({
    name: 'share_product',
    params: { upc: expect.any(String), userId: expect.any(Number), location: 'PDP' },
  })
})

test('the large picture zooms to twice its size, and closes by a tap beside it or a swipe down', async ({
  page,
  backend,
}) => {
  await openProduct(page, backend)
  const large = page.getByRole('dialog', { name: 'Picture of the product' })
  const width = async () => (await large.locator('img').boundingBox())?.width

  await press(page, 'Enlarge the picture')
  await page.mouse.click(196, 426)
  await page.waitForTimeout(500)
  expect(await width()).toBe(393)

  const screen = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((y, id) => ({ x: 196, y, id })),
    })
  await touch('touchStart', 400, 450)
  for (const spread of [20, 80, 200, 300]) await touch('touchMove', 400 - spread, 450 + spread)
  await touch('touchEnd')
  await expect.poll(width).toBe(786)
  await page.keyboard.press('Escape')
  await expect(large).toHaveCount(0)

  await press(page, 'Enlarge the picture')
  await page.mouse.click(196, 100)
  await expect(large).toHaveCount(0)

  await press(page, 'Enlarge the picture')
  await page.mouse.move(196, 300)
  await page.mouse.down()
  await page.mouse.move(196, 600, { steps: 6 })
  await page.mouse.up()
  await expect(large).toHaveCount(0)
})

test('the badge takes staff to the editor, which lies over the profile menu', async ({ page, backend }) => {
  await openProduct(page, backend, 'dataentry@work.example')
  await backend.fault({ path: '/employee/product/id/*', status: 500, json: {} })
  await press(page, 'Edit this product')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'Edit this product')
  await expect(heading(page, 'Edit Product')).toBeVisible()
  await press(page, 'Cancel')
  await expect(heading(page, 'My Profile')).toBeVisible()
})
