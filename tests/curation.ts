import type { Browser, Page } from '@playwright/test'
import { type Backend, expect, openSignedIn } from './journey'

/** What the journeys of curators have in common. */

/** The button on the top screen, where screens lie over each other. */
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()
export const press = (page: Page, name: string) => button(page, name).click()

/** From the start to a tool of the curators' menu. */
export const openTool = async (page: Page, backend: Backend, email: string, tool: string) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  await press(page, email.startsWith('admin') ? 'Admin Panel' : 'Data Entry')
  for (const row of ['Marketing', tool]) await press(page, row)
}

/** Reads the alert on top and answers it. */
export const expectAlert = async (page: Page, text: string, answer = 'OK') => {
  const alert = page.getByRole('alertdialog')
  await expect(alert).toContainText(text)
  await alert.getByRole('button', { name: answer, exact: true }).click()
}

/** Puts products on the list that is being edited, each found by its name. */
export const addProducts = async (page: Page, ...names: string[]) => {
  await press(page, 'Add Related Products')
  const picker = page.getByRole('dialog')
  for (const name of names) {
    await picker.getByPlaceholder('search').fill(name)
    await picker.getByText(name, { exact: true }).click()
  }
  await picker.getByRole('button', { name: 'Add', exact: true }).click()
}

/** The home of a shopper who opens the app now. */
export const openHome = async (browser: Browser, backend: Backend) => {
  const page = await browser.newPage({ baseURL: backend.url })
  await openSignedIn(page, backend, 'shopper@home.example')
  await expect(page.getByText('Tovin’s Shopping Lists By Store')).toBeVisible()
  return page
}
