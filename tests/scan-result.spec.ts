import type { Page } from '@playwright/test'
import { giveCamera } from './camera'
import { avoid, type Backend, button, expect, openSignedIn, openTab, press, test } from './journey'

declare global {
  var soundsPlayed: number
}

const SHOPPER = 'shopper@home.example'
const DRINK = { name: 'Vanilla Almond Drink', code: '012345000126' }
const YOGURT = { name: 'Wild Blueberry Yogurt', code: '9521000001374' }
const HINT = 'Learn More'

const sheetOf = (page: Page, { name }: { name: string }) =>
  page.getByRole('dialog', { name: `Product details for ${name}` })

const scan = async (page: Page, backend: Backend, email?: string, stored?: Record<string, string>) => {
  const camera = await giveCamera(page)
  await openSignedIn(page, backend, email, '/', stored)
  await openTab(page, 'Scan')
  await camera.show('upc-a', DRINK.code)
  await expect(button(page, 'Enlarge the picture')).toBeInViewport({ ratio: 1, timeout: 20_000 })
  return camera
}

const drag = async (page: Page, from: number, to: number) => {
  await page.mouse.move(196, from)
  await page.mouse.down()
  await page.mouse.move(196, to, { steps: 5 })
  await page.mouse.up()
}

test('a sheet that is dragged over the whole picture stops the scanning until it comes down', async ({
  page,
  backend,
}) => {
  test.slow()
  const camera = await scan(page, backend, SHOPPER)
  await drag(page, 600, 100)
  await expect(button(page, 'Go back')).toBeInViewport()
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await camera.show('ean-13', YOGURT.code)
  await page.waitForTimeout(1500)
  await expect(sheetOf(page, DRINK)).toBeVisible()

  await press(page, 'Go back')
  await expect(sheetOf(page, YOGURT)).toBeVisible()
  await camera.hide()
  await drag(page, 300, 800)
  await expect(sheetOf(page, YOGURT)).toHaveCount(0)
})

test('a sheet shows at once which allergens were saved behind it, without another sound', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => {
    globalThis.soundsPlayed = 0
    AudioBufferSourceNode.prototype.start = () => {
      globalThis.soundsPlayed += 1
    }
  })
  const treeNuts = '600005'
  await avoid(backend, SHOPPER, treeNuts)
  const camera = await scan(page, backend, SHOPPER)
  await camera.hide()
  await page.mouse.move(196, 500)
  await page.mouse.wheel(0, 100)
  await press(page, 'Almonds, your allergen')
  const before = await page.evaluate(() => globalThis.soundsPlayed)
  expect(before).toBeGreaterThan(0)

  await page.getByRole('link', { name: 'edit Your Allergens' }).click()
  await page.getByRole('checkbox', { name: 'Tree Nuts' }).click()
  await press(page, 'Save Changes')
  await page.getByText('Allergens were saved successfully!').waitFor()
  await openTab(page, 'Scan')
  await expect(sheetOf(page, DRINK)).toBeVisible()
  await expect(button(page, /^Almonds/)).toHaveCount(0)
  expect(await page.evaluate(() => globalThis.soundsPlayed)).toBe(before)
})

test('whatever people open over the sheet holds the next product back until they close it', async ({
  page,
  backend,
}) => {
  const camera = await scan(page, backend, SHOPPER)
  for (const [opener, dialog, kind, next] of [
    ['Add to favorites', 'Add to Lists', 'ean-13', YOGURT],
    ['Enlarge the picture', 'Picture of the product', 'upc-a', DRINK],
  ] as const) {
    await button(page, opener).first().click()
    await page.getByRole('dialog', { name: dialog }).waitFor()
    await camera.show(kind, next.code)
    await page.waitForTimeout(1500)
    await expect(page.getByRole('dialog', { name: dialog })).toBeVisible()
    await page.keyboard.press('Escape')
    await sheetOf(page, next).waitFor()
  }
})

test('the keyboard pulls the sheet up, and Escape closes what opened last', async ({ page, backend }) => {
  await scan(page, backend, SHOPPER)
  await page.keyboard.press('Tab')
  await expect(page.getByRole('link', { name: 'Brindlecote' })).toBeFocused()
  await page.getByRole('link', { name: /^View all: Tovin’s/ }).focus()
  await expect(button(page, 'Go back')).toBeInViewport()

  await button(page, 'Add to favorites').first().press('Enter')
  await expect(page.getByRole('dialog', { name: 'Add to Lists' })).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog', { name: 'Add to Lists' })).toHaveCount(0)
  await expect(sheetOf(page, DRINK)).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(sheetOf(page, DRINK)).toHaveCount(0)
})

test('a guest who wants to keep a scanned product is asked to sign up', async ({ page, backend }) => {
  await scan(page, backend)
  await button(page, 'Add to favorites').first().click()
  await expect(page.getByRole('dialog', { name: 'My Lists' })).toBeVisible()
})

for (const [before, after] of [
  [undefined, '1'],
  ['9', '10'],
  ['10', '10'],
])
  test(`the hint that the sheet can be pulled up, shown ${before ?? 0} times before`, async ({
    page,
    backend,
  }) => {
    await scan(page, backend, undefined, before ? { '@ScanHintCount': before } : {})
    await expect(page.getByText(HINT)).toHaveCount(before === after ? 0 : 1)
    const stored = () => page.evaluate(() => localStorage.getItem('@ScanHintCount'))
    await expect.poll(stored).toBe(after)

    await page.mouse.move(196, 500)
    await page.mouse.wheel(0, 100)
    await expect(page.getByText(HINT)).toHaveCount(0)
    await expect.poll(stored).toBe('3')
  })
