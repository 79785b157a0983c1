import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import { type Backend, expect, openSignedIn, scrollTo, test } from './journey'

const PROPOSAL = '/admin/product/imageProposal/update'

const controls = (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  const press = (name: string | RegExp) => button(name).click()
  const alert = page.getByRole('alertdialog')
  return {
    button,
    press,
    alert,
    photo: (name: string) => page.getByRole('checkbox', { name, exact: true }),
    field: (name: string) => page.getByRole('textbox', { name, exact: true }),
    answer: (text: string) => alert.getByRole('button', { name: text }).click(),
    /** Picks a record by a search in the picker that the field opens. */
    pick: async (field: RegExp, text: string) => {
      await press(field)
      await page.getByRole('textbox', { name: 'search' }).fill(text)
      await press(text)
      await expect(page.getByRole('textbox', { name: 'search' })).toBeHidden()
    },
  }
}

const openQueue = async (page: Page, backend: Backend, email: string, ...path: string[]) => {
  await openSignedIn(page, backend, email)
  await page.getByRole('tab', { name: 'My profile' }).click()
  for (const name of path) await page.getByRole('button', { name }).click()
}

const sentForms = async (backend: Backend, path: string) =>
  (await backend.requests(path)).map(({ form = [] }) => Object.fromEntries(form))

test('photos that shoppers sent and all corrections reach the shoppers, whatever fails on the way', async ({
  page,
  backend,
}) => {
  test.slow()
  const { button, press, photo, field, alert, answer, pick } = controls(page)
  const corrected = {
    name: 'Plain Yogurt, New Recipe',
    approvalStatus: 'not_approved',
    ingredients: 'Cultured Whole Milk, Rosemary Extract',
    containsClause: 'Milk and soy',
    claims: 'Live cultures',
    labels: 'Glass jar',
    approvalStatusException: 'Contains rosemary',
    description: 'Ask for the new recipe.',
    categoryId: '100003',
    taListIds: '',
  }
  await openQueue(page, backend, 'admin@work.example', 'Admin Panel', 'Products', 'Image Proposals')
  await press(/^Plain Yogurt/)

  await photo('Primary Photo 1').click()
  await page.getByRole('button', { name: 'Crop photo' }).first().click()
  await press('Done')
  await expect(button('Done')).toBeHidden()
  await photo('Ingredients Photo 1').click()
  await press('Scan ingredients')
  await press(/^Take/)

  await field('name').fill(corrected.name)
  await press(/^Approval Status/)
  await page.getByRole('radio', { name: 'Not Tovin Approved' }).click()
  await press('Photo of Contains (Allergens)')
  await field('enter ingredients').fill(corrected.containsClause)
  await press('Done')
  await field('Claims').fill(corrected.claims)
  await field('Labels').fill(corrected.labels)
  await field('Exception').fill(corrected.approvalStatusException)
  await field('Shopping tips').fill(corrected.description)
  await pick(/^Brand,/, 'Oakenby')
  await pick(/^Subcategory,/, 'Milk')
  await press('Remove Back to School Lunches')

  await backend.fault({ path: PROPOSAL, json: { error: 'Locked' } })
  await press('Approve')
  await expect(alert).toContainText('{"error":"Locked"}')
  await answer('OK')
  await backend.fault({ path: PROPOSAL, drop: true })
  await press('Approve')
  await expect(alert).toContainText('Error')
  await answer('OK')
  await expect(field('name')).toHaveValue(corrected.name)
  await press('Approve')
  await press('View Image Proposals')
  await expect(button(/^Kefir/)).toBeVisible()
  await expect(button(/^Plain Yogurt/)).toHaveCount(0)
  const [refused, , saved] = await sentForms(backend, PROPOSAL)
  expect(saved).toMatchObject({
    ...corrected,
    image: { name: 'image.png', type: 'image/png' },
    ingredientImageProposalId: '370001',
  })
  expect(refused).toEqual(saved)

  // The other queue was loaded before.
  await press('Go back')
  await press(/^Reported Issues/)
  await scrollTo(page, button(/^Plain Yogurt/))
  await press(/^Plain Yogurt/)
  await page.getByText('Recently Updated').scrollIntoViewIfNeeded()
  await expect(page.getByText('admin@work.example').last()).toBeInViewport()
  await press('Approve')
  await answer('Approve')
  await press('View Reported Products')
  const [savedAgain] = await sentForms(backend, '/admin/product/reportedIssue/update')
  expect(savedAgain).toMatchObject(corrected)

  await page.goto(`/product/${obfuscateId('400001')}`)
  await expect(page.getByRole('heading', { name: corrected.name })).toBeVisible()
  await expect(page.getByText(corrected.claims)).toBeVisible()
})

test('whoever goes on from product to product meets the whole queue, each product once', async ({
  page,
  backend,
}) => {
  test.slow()
  const { button, press, field, answer } = controls(page)
  await openQueue(page, backend, 'admin@work.example', 'Admin Panel', 'Products', 'Questionable Products')
  await press(/^White Sandwich Bread/)

  await page.evaluate(() => localStorage.setItem('@ingredientsSync', Date()))
  await press('Delete')
  await answer('Ok')
  expect(await backend.requests('/employee/imageProposals/delete/401002')).toEqual([])
  await press('Delete')
  await answer('Try to update anyway')
  await page.evaluate(() => localStorage.removeItem('@ingredientsSync'))

  const names = ['White Sandwich Bread, Club Pack']
  const next = button('Go to Next Item')
  await expect(button('View Questionable Products')).toBeVisible()
  while (await next.isVisible()) {
    await next.click()
    await expect(field('name')).not.toHaveValue(names.at(-1) ?? '')
    names.push(await field('name').inputValue())
    await press('Delete')
    await expect(button('View Questionable Products')).toBeVisible()
  }
  expect(new Set(names).size).toBe(11)
  expect(names).toHaveLength(11)
  await press('View Questionable Products')
  await expect(page.getByText('No Products found.')).toBeVisible()
})

test('a photo of one’s own settles a report, also for who does not wait for the answer', async ({
  page,
  backend,
}) => {
  const { button, press, photo, field } = controls(page)
  await openQueue(page, backend, 'promoted@work.example', 'Data Entry', 'Reported Issues')
  await press(/^Strawberry Milk/)
  await expect(page.getByText('- Image')).toBeAttached()

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Add Ingredients Photo')])
  await chooser.setFiles('assets/readme.png')
  await press('Previous photo')
  await photo('Add Ingredients Photo 3').click()
  await page.getByRole('switch', { name: 'Swap' }).click()
  await field('name').fill('Strawberry Drink')

  const path = '/promoteddataentry/product/reportedIssue/update'
  await backend.fault({ path, held: true })
  await press('Approve')
  await expect.poll(() => backend.requests(path)).toHaveLength(1)
  await press('Cancel')
  await expect(button(/^Strawberry Milk/)).toBeVisible()
  await backend.release()
  await expect(button(/^Strawberry Milk/)).toHaveCount(0)
  await expect(page.getByText('The product has been updated')).toHaveCount(0)

  const [saved] = await sentForms(backend, path)
  const file = { type: 'image/png', size: expect.any(Number) }
  expect(saved).toMatchObject({
    name: 'Strawberry Drink',
    ingredientImage: { name: 'ingredient-image.png', ...file },
    image: { name: 'image.png', ...file },
  })
})
