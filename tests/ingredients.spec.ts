import { obfuscateId } from '#/app/sharedLinkId'
import { type Backend, expect, loggedEvents, openSignedIn, press, test } from './journey'

const SHOPPER = 'shopper@home.example'

const avoid = async (backend: Backend, ...allergensIds: string[]) => {
  const { access_token } = await backend.signIn(SHOPPER)
  await fetch(`${backend.url}/profile/personalAllergens`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${access_token}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({ allergensIds }),
  })
}

test('a pressed ingredient explains itself, and an allergen leads to the allergens of the user', async ({
  page,
  backend,
}) => {
  const foodDyes = '600010'
  await avoid(backend, foodDyes)
  await openSignedIn(page, backend, SHOPPER, `/product/${obfuscateId('400006')}`)
  await expect(page.getByText('Allergens', { exact: true })).toBeVisible()

  const bubble = page.getByRole('dialog')
  await press(page, 'Fructose')
  await expect(bubble.getByRole('heading')).toHaveText('High Fructose Corn Syrup')
  await page.mouse.click(196, 20)
  await expect(bubble).toHaveCount(0)

  await press(page, 'Red')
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
