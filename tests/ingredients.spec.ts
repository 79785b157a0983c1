import { obfuscateId } from '#/app/sharedLinkId'
import { avoid, button, expect, loggedEvents, openSignedIn, openTab, press, test } from './journey'

const SHOPPER = 'shopper@home.example'

test('a pressed ingredient explains itself, and an allergen leads to the allergens of the user', async ({
  page,
  backend,
}) => {
  const foodDyes = '600010'
  await avoid(backend, SHOPPER, foodDyes)
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400006')}`)
  await expect(page.getByText('Allergens', { exact: true })).toBeVisible()

  const bubble = page.getByRole('dialog')
  // Its first word speaks for all of them, and any of them can be pressed.
  await expect(button(page, 'High Fructose Corn Syrup, not approved')).toHaveText(/^High\s*$/)
  await page.getByText('Fructose', { exact: true }).click()
  await expect(bubble.getByRole('heading')).toHaveText('High Fructose Corn Syrup')
  await page.mouse.click(196, 20)
  await expect(bubble).toHaveCount(0)

  await press(page, 'Red 40, not approved, your allergen')
  await expect(bubble.getByRole('heading')).toHaveText(['This is your allergen', 'Red 40'])
  const events = (await loggedEvents(page)).filter(({ name }) => name === 'ingredient_check')
  expect(events.map(({ params }) => params)).toEqual([
    { ingredient_name: 'High Fructose Corn Syrup', product_UPC: expect.stringMatching(/^\d+$/) },
    { ingredient_name: 'Red 40', product_UPC: expect.stringMatching(/^\d+$/) },
  ])

  await bubble.getByRole('link', { name: 'edit Your Allergens' }).click()
  await expect(bubble).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'My Profile' })).toBeVisible()
})

test('an allergen saved while its product is open is marked there', async ({ page, backend }) => {
  const PRODUCT = '/catalog/lookup/id/400006'
  await avoid(backend, SHOPPER, '600010')
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400006')}`)
  await press(page, 'Red 40, not approved, your allergen')
  await page.getByRole('link', { name: 'edit Your Allergens' }).click()
  await page.getByRole('checkbox', { name: 'Milk' }).click()

  // What fails behind another screen is made up for once the product is in front again.
  await backend.fault({ path: PRODUCT, status: 500, json: {} })
  await press(page, 'Save Changes')
  await expect.poll(() => backend.requests(PRODUCT)).toHaveLength(2)
  await openTab(page, 'Home')
  await press(page, 'Milk, your allergen')
  await expect(page.getByRole('dialog').getByText('This is your allergen')).toBeVisible()

  const paths = (await backend.requests()).map(({ path }) => path)
  expect(paths.indexOf(PRODUCT, paths.lastIndexOf('/profile/personalAllergens'))).toBeGreaterThan(
    paths.lastIndexOf('/oauth/token'),
  )
  expect((await loggedEvents(page)).filter(({ name }) => name === 'product_viewed')).toHaveLength(1)
})

const LONG_NAME = 'Acrylates/C10-30-Alkyl-Acrylate-Crosspolymer'

test('a cream without marked texts of its active ingredients shows all of them, and long ones wrap', async ({
  page,
  backend,
}) => {
  await page.setViewportSize({ width: 320, height: 568 })
  const product = {
    id: '400006',
    categories: [{ id: '100086', name: 'Personal Care' }],
    activeIngredients: 'Zinc Oxide',
    processedIngredientsV2: `Zinc Oxide, <*1>${LONG_NAME}<1*>, Water`,
    ingredientsSet: [{ highlighterId: '1', approvalStatus: 'approved', allergensList: ['Acrylates'] }],
  }
  await backend.fault({ path: '/catalog/lookup/id/*', json: { status: 'success', product } })
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400006')}`)
  await expect(page.getByText('Allergens', { exact: true })).toBeVisible()
  const { x = 0, width = 0 } = (await button(page, `${LONG_NAME}, your allergen`).boundingBox()) ?? {}
  expect(x + width).toBeLessThanOrEqual(320 - 24)
})
