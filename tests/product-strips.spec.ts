import { obfuscateId } from '#/app/sharedLinkId'
import { avoid, expect, loggedEvents, openMenu, openSignedIn, openTab, press, test } from './journey'

const SHOPPER = 'shopper@home.example'
const MILK = '600001'
const MILKY_YOGURT = '400006'

test('a product with an allergen leads on to others without it, and to the shopping lists', async ({
  page,
  backend,
}) => {
  await avoid(backend, SHOPPER, MILK)
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId(MILKY_YOGURT)}`)

  await page.getByRole('link', { name: 'View all: Allergen Free' }).click()
  await expect(page.getByRole('heading', { name: 'Allergen Free' })).toBeVisible()
  const asked = { withoutAllergens: 'true', productId: MILKY_YOGURT, categoryId: '100002' }
  await expect
    .poll(async () => (await backend.requests('/catalog/lookup/relatedProducts')).map(({ query }) => query))
    .toEqual(
      expect.arrayContaining([
        { ...asked, size: '20' },
        { ...asked, size: '100' },
      ]),
    )

  const tiles = page.getByRole('button', { name: /^(Almond|Oat) Milk$/ })
  await expect(tiles).toHaveText(['Almond Milk', 'Oat Milk'])
  await openMenu(page, 'Update Allergens')
  await page.getByRole('checkbox', { name: 'Tree Nuts' }).click()
  await press(page, 'Save Changes')
  await expect(page.getByText('Allergens were saved successfully!')).toBeVisible()
  await openTab(page, 'Home')
  await expect(tiles).toHaveText(['Oat Milk'])

  await press(page, 'Go back')
  await press(page, 'Pantry Basics')
  expect(await loggedEvents(page)).toContainEqual({
    name: 'tovins_list',
    params: { TAlistName: 'Pantry Basics', location: 'pdp' },
  })
})

test('a strip of which nothing is left for somebody’s allergens says so', async ({ page, backend }) => {
  await avoid(backend, SHOPPER, MILK)
  const path = '/catalog/lookup/relatedProducts?*size=100*'
  await backend.fault({ path, json: { status: 'success', products: [] } })
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId(MILKY_YOGURT)}`)
  await page.getByRole('link', { name: 'View all: Allergen Free' }).click()
  await expect(page.getByRole('heading', { name: 'No Result' })).toBeVisible()
})
