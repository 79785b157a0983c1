import type { Browser, Page } from '@playwright/test'
import { type Backend, expect, field, openMenu, openSignedIn, press } from './journey'

/** What the journeys of curators have in common. */

/** From the start to a tool of the curators' menu. */
export const openTool = async (page: Page, backend: Backend, email: string, tool: string) => {
  await openSignedIn(page, backend, email)
  await openMenu(page, email.startsWith('admin') ? 'Admin Panel' : 'Data Entry', 'Marketing', tool)
}

/** Puts products on the list that is being edited, each found by its name. */
export const addProducts = async (page: Page, ...names: string[]) => {
  await press(page, 'Add Related Products')
  const picker = page.getByRole('dialog')
  for (const name of names) {
    await field(picker, 'search').fill(name)
    await picker.getByText(name, { exact: true }).click()
  }
  await press(picker, 'Add')
}

/** The home of a shopper who opens the app now. */
export const openHome = async (browser: Browser, backend: Backend) => {
  const page = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(page, backend, 'shopper@home.example')
  await expect(page.getByText('Tovin’s Shopping Lists By Store')).toBeVisible()
  return page
}
