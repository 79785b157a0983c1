import type { Page } from '@playwright/test'
import { button, expect, openSignedIn, press, test } from './journey'

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('a tapped message opens its screen over the home, one with a crafted id nothing', async ({
  page,
  backend,
}) => {
  const tap = (data: Record<string, string>) =>
    page.evaluate(message => globalThis.dudovadizivadPush?.openMessage?.({ data: message }), data)
  await page.addInitScript(() => {
    globalThis.dudovadizivadPush = {
      initialMessage: { data: { screen: 'App.Explore.ProductDetails', entityId: '400001' } },
    }
  })
  await openSignedIn(page, backend, 'shopper@home.example')
  await heading(page, 'Plain Yogurt').waitFor()

  await tap({ screen: 'App.Explore.ProductDetails', entityId: '400002' })
  await expect(heading(page, 'Wild Blueberry Yogurt')).toBeVisible()
  await tap({ screen: 'App.Explore.ProductDetails', entityId: '../400001' })
  await press(page, 'Enlarge the picture')
  await page.getByRole('dialog', { name: 'Picture of the product' }).waitFor()
  await tap({ screen: 'App.More.MyAllergensScreen' })
  await expect(heading(page, 'Update Allergens')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // The first screen of the tab lies beneath.
  await press(page, 'Go back')
  await expect(button(page, 'Scan History')).toBeVisible()

  // A list gets its name from the user's own lists.
  await tap({ screen: 'App.Explore.FavoritesDetails', entityId: '210002' })
  await expect(heading(page, 'weekly shop')).toBeVisible()
  // Without an id there is nothing to show, which breaks nothing.
  await tap({ screen: 'App.Explore.SeeAll' })
  await expect(heading(page, 'Store Products')).toBeVisible()
  await tap({ screen: 'App.Explore.BrandDetails' })
  await expect(page.getByText("We don't seem to find any products in this brand.")).toBeVisible()
})

test('the home asks once to look at a changed privacy policy', async ({ page, backend }) => {
  const prompt = page.getByRole('dialog', { name: 'Privacy Policy is updated.' })
  await openSignedIn(page, backend, 'shopper@home.example', '/', { '@privacy_policy': '0' })
  await press(prompt, 'View')
  await press(page, 'Accept and Continue')
  await expect(page.getByText('Have allergens?')).toBeVisible()
  await page.waitForTimeout(500)
  await expect(prompt).toHaveCount(0)
})
