import type { Page } from '@playwright/test'
import { obfuscateId } from '#/app/sharedLinkId'
import {
  type Backend,
  button,
  expect,
  expectAlert,
  expectSent,
  field,
  loseAnswer,
  openMenu,
  openSignedIn,
  press,
  scrollTo,
  test,
} from './journey'
import { decide, fillProduct } from './productEditor'

const PROPOSAL = '/admin/product/imageProposal/update'

const photo = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })

/** Picks a record by a search in the picker that the field opens. */
const pick = async (page: Page, from: RegExp, name: string) => {
  await press(page, from)
  await field(page, 'search').fill(name)
  await press(page, name)
  await expect(field(page, 'search')).toBeHidden()
}

const sentForms = async (backend: Backend, path: string) =>
  (await backend.requests(path)).map(({ form = [] }) => Object.fromEntries(form))

test('photos that shoppers sent and all corrections reach the shoppers, whatever fails on the way', async ({
  page,
  backend,
}) => {
  test.slow()
  const corrected = {
    name: 'Plain Yogurt, New Recipe',
    approvalStatus: 'not_approved',
    ingredients: 'New Ingredients',
    containsClause: 'New Contains (Allergens)',
    claims: 'New Claims',
    labels: 'New Labels',
    approvalStatusException: 'New Exception',
    description: 'New Shopping tips',
    categoryId: '100003',
    taListIds: '',
  }
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products', 'Image Proposals')
  await press(page, /^Plain Yogurt/)

  await photo(page, 'Primary Photo 1').click()
  await button(page, 'Crop photo').first().click()
  await press(page, 'Done')
  await expect(button(page, 'Done')).toBeHidden()
  await photo(page, 'Ingredients Photo 1').click()
  await press(page, 'Scan ingredients')
  await press(page, /^Take/)
  await expect(button(page, /Rosemary Extract$/)).toBeVisible()

  await decide(page, 'Not Tovin Approved')
  const typed = await fillProduct(page, { name: corrected.name })
  await pick(page, /^Brand,/, 'Oakenby')
  await pick(page, /^Subcategory,/, 'Milk')
  await press(page, 'Remove Back to School Lunches')

  await backend.fault({ path: PROPOSAL, json: { error: 'Locked' } })
  await press(page, 'Approve')
  await expectAlert(page, '{"error":"Locked"}')
  await backend.fault({ path: PROPOSAL, drop: true })
  await press(page, 'Approve')
  await expectAlert(page, 'No connection. Please try again.')
  await expect(field(page, 'name')).toHaveValue(corrected.name)
  await press(page, 'Approve')
  await press(page, 'View Image Proposals')
  await expect(button(page, /^Kefir/)).toBeVisible()
  await expect(button(page, /^Plain Yogurt/)).toHaveCount(0)
  await expectSent(backend, PROPOSAL, typed)
  const [refused, , saved] = await sentForms(backend, PROPOSAL)
  expect(saved).toMatchObject({
    ...corrected,
    image: { name: 'image.png', type: 'image/png' },
    ingredientImageProposalId: '370001',
  })
  expect(refused).toEqual(saved)

  // The other queue was loaded before.
  await press(page, 'Go back')
  await press(page, /^Reported Issues/)
  await scrollTo(page, button(page, /^Plain Yogurt/))
  await press(page, /^Plain Yogurt/)
  await page.getByText('Recently Updated').scrollIntoViewIfNeeded()
  await expect(page.getByText('admin@work.example').last()).toBeInViewport()
  await press(page, 'Approve')
  await press(page.getByRole('alertdialog'), 'Approve')
  await press(page, 'View Reported Products')
  await expectSent(backend, '/admin/product/reportedIssue/update', typed)
  const [savedAgain] = await sentForms(backend, '/admin/product/reportedIssue/update')
  expect(savedAgain).toMatchObject(corrected)

  await page.goto(`/product/${obfuscateId('400001')}`)
  await expect(page.getByRole('heading', { name: corrected.name })).toBeVisible()
  await expect(page.getByText(corrected.claims)).toBeVisible()
})

test('after a failed decision the list is true again, and whose save has failed is told elsewhere too', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products', 'Image Proposals')
  await press(page, /^Plain Yogurt/)
  await loseAnswer(page, '**/employee/imageProposals/delete/*')
  await press(page, 'Delete')
  await expect(field(page, 'name')).toBeVisible()
  await press(page, 'Cancel')
  await expect(button(page, /^Kefir/)).toBeVisible()
  await expect(button(page, /^Plain Yogurt/)).toHaveCount(0)

  await press(page, /^Kefir/)
  await backend.fault({ path: PROPOSAL, held: true, drop: true })
  await press(page, 'Approve')
  await expectAlert(page, 'Approve anyway?', 'Approve')
  await press(page, 'Cancel')
  await press(page, /^Cashew Milk/)
  await expect(field(page, 'name')).toHaveValue('Cashew Milk')
  await backend.release()
  await expectAlert(page, 'Kefir\nNo connection. Please try again.')
})

test('whoever goes on from product to product meets the whole queue, each product once', async ({
  page,
  backend,
}) => {
  test.slow()
  await openSignedIn(page, backend, 'admin@work.example')
  await openMenu(page, 'Admin Panel', 'Products', 'Questionable Products')
  await press(page, /^White Sandwich Bread/)

  await page.evaluate(() => localStorage.setItem('@ingredientsSync', Date()))
  await press(page, 'Delete')
  await press(page, 'Ok')
  expect(await backend.requests('/employee/imageProposals/delete/401002')).toEqual([])
  await press(page, 'Delete')
  await press(page, 'Try to update anyway')
  await page.evaluate(() => localStorage.removeItem('@ingredientsSync'))

  const names = ['White Sandwich Bread, Club Pack']
  const next = button(page, 'Go to Next Item')
  const isOver = page.getByText('That was the last one')
  await expect(next).toBeVisible()
  while (!(await isOver.isVisible())) {
    await next.click()
    await expect(field(page, 'name')).not.toHaveValue(names.at(-1) ?? '')
    names.push(await field(page, 'name').inputValue())
    await press(page, 'Delete')
    await expect(next.or(isOver)).toBeVisible()
  }
  expect(new Set(names).size).toBe(11)
  expect(names).toHaveLength(11)
  await press(page, 'View Questionable Products')
  await expect(page.getByText('No Products found.')).toBeVisible()
})

test('a photo of one’s own settles a report, also for who does not wait for the answer', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend, 'promoted@work.example')
  await openMenu(page, 'Data Entry', 'Reported Issues')
  await press(page, /^Strawberry Milk/)
  await expect(page.getByText('- Image')).toBeAttached()

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    press(page, 'Add Ingredients Photo'),
  ])
  await chooser.setFiles('assets/readme.png')
  await expect(page.getByText('1 / 3')).toBeVisible()
  await press(page, 'Previous photo')
  await photo(page, 'Add Ingredients Photo 3').click()
  await page.getByRole('switch', { name: 'Swap' }).click()
  await field(page, 'name').fill('Strawberry Drink')

  const path = '/promoteddataentry/product/reportedIssue/update'
  await backend.fault({ path, held: true })
  await press(page, 'Approve')
  await expect.poll(() => backend.requests(path)).toHaveLength(1)
  await press(page, 'Cancel')
  await expect(button(page, /^Strawberry Milk/)).toBeVisible()
  await backend.release()
  await expect(button(page, /^Strawberry Milk/)).toHaveCount(0)
  await expect(page.getByText('The product has been updated')).toHaveCount(0)

  const [saved] = await sentForms(backend, path)
  const file = { type: 'image/png', size: expect.any(Number) }
  expect(saved).toMatchObject({
    name: 'Strawberry Drink',
    ingredientImage: { name: 'ingredient-image.png', ...file },
    image: { name: 'image.png', ...file },
  })
})
