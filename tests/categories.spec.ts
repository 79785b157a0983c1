import { button, expect, openSignedIn, press, scrollTo, test } from './journey'

const SHOPPER = 'shopper@home.example'

test('an aisle opens at its place, and arrows bring the rest of it', async ({ page, backend }) => {
  await openSignedIn(page, backend, SHOPPER)
  await press(page, 'Drinks')

  const title = page.getByRole('heading', { name: 'Drinks' })
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(120)
  const aisle = title.locator('..')
  const on = button(aisle, 'Scroll on')
  const back = button(aisle, 'Scroll back')
  const last = button(aisle, 'Coffee & Tea')
  await expect(last).not.toBeInViewport({ ratio: 1 })
  await expect(back).toBeHidden()
  await on.click()
  await expect(last).toBeInViewport({ ratio: 1 })
  await expect(on).toBeHidden()
  await back.click()
  await expect(last).not.toBeInViewport({ ratio: 1 })
})

test('the videos of a category are looked up once', async ({ page, backend }) => {
  const lookups: string[] = []
  page.on('request', request => {
    if (request.url().includes('/youtube/v3/videos')) lookups.push(request.url())
  })
  await openSignedIn(page, backend, SHOPPER)
  await press(page, 'Pantry')
  for (const visit of [1, 2]) {
    await press(page, 'Soup')
    await expect(page.getByRole('link', { name: 'The Best Soup of the Year' })).toBeVisible()
    await expect(button(page, 'Lentil Vegetable Soup')).toBeVisible()
    expect(await backend.requests('/catalog/navigation/products/category/100015')).toHaveLength(visit)
    await press(page, 'Go back')
  }
  expect(lookups).toHaveLength(1)
})

test('all products of a category show, also when a page fails, and one leads back to its place', async ({
  page,
  backend,
}) => {
  const path = '/catalog/navigation/products/category/100034'
  await openSignedIn(page, backend, SHOPPER)
  await press(page, 'Pantry')
  await press(page, 'Spices & Herbs')
  await page.getByRole('link', { name: 'View all: Tovin Approved' }).click()
  await expect(page.getByRole('heading', { name: 'Spices & Herbs' })).toBeVisible()
  await expect.poll(async () => (await backend.requests(path)).length).toBe(2)

  await backend.fault({ path, times: 1, status: 500, json: {} })
  const retry = button(page, 'Try again')
  await page.mouse.move(200, 500)
  await scrollTo(page, retry)
  await retry.click()
  const last = button(page, 'Curry Powder, 3 Pack')
  await scrollTo(page, last)
  await last.hover()
  const place = await last.boundingBox()
  await last.click()
  await expect(last).toBeHidden()
  await press(page, 'Go back')
  await expect.poll(() => last.boundingBox()).toEqual(place)

  const [_preview, ...pages] = await backend.requests(path)
  expect(pages.map(({ query }) => query.page)).toEqual(['0', '1', '1', '2'])
})
