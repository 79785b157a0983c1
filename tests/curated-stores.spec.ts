import { addProducts, openHome, openTool } from './curation'
import { button, dragRow, expect, expectAlert, field, press, test } from './journey'

const LISTS = '/promoteddataentry/categorizedTaList'

test('a curator makes a list by store, thins it out, puts it first and deletes it, and shoppers see it', async ({
  page,
  backend,
  browser,
}) => {
  test.slow()
  await openTool(page, backend, 'promoted@work.example', 'Categorized TA Shopping Lists')
  await press(page, 'Menu')
  await press(page, 'Add new list')
  await field(page, 'List name').fill('Corner Shop')
  await addProducts(page, 'Farmhouse Gouda', 'Sharp Cheddar')
  await addProducts(page, 'Sea Salt Kettle Chips')
  const isActive = page.getByRole('switch', { name: 'Active' })
  await isActive.click()
  await press(page, 'Add')
  await expect(page.getByRole('dialog', { name: 'TA List has been added' })).toContainText('Corner Shop')
  await press(page, 'Back to Data Entry')
  for (const row of ['Marketing', 'Categorized TA Shopping Lists', 'Corner Shop']) await press(page, row)

  await press(page, 'Snacks & Sweets')
  await isActive.click()
  await press(page, 'Update')
  await expectAlert(page, 'Sublist has been updated')

  await press(page, 'Dairy & Eggs')
  await press(page, 'Remove Sharp Cheddar')
  await press(page, 'Remove Farmhouse Gouda')
  await press(page, 'Cancel')
  await press(page, 'Dairy & Eggs')
  await press(page, 'Remove Sharp Cheddar')
  const save = { path: `${LISTS}/sublist/update`, times: 1 }
  await backend.fault({ ...save, json: { error: 'locked', messages: ['The list is locked'] } })
  await press(page, 'Update')
  await expectAlert(page, '["The list is locked"]')
  await backend.fault({ ...save, drop: true })
  await press(page, 'Update')
  await expectAlert(page, 'Error')

  // Removed products stay out when the list is loaded again.
  const loads = async () =>
    (await backend.requests()).filter(({ path }) => /sublist\/\d+\/products$/.test(path)).length
  const before = await loads()
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await button(page, 'Refresh').press('Enter')
  await expect.poll(loads).toBe(before + 1)
  await expect(button(page, 'Remove Farmhouse Gouda')).toBeVisible()
  await expect(button(page, 'Remove Sharp Cheddar')).toBeHidden()

  // A save that people don't wait for succeeds all the same, and the editor of the whole list stays open.
  await backend.fault({ ...save, held: true })
  await press(page, 'Update')
  await expect(button(page, 'Update')).toBeDisabled()
  await press(page, 'Cancel')
  await field(page, 'List name').fill('Corner Store')
  await backend.release()
  await expect.poll(async () => (await backend.requests(save.path)).length).toBe(4)
  await press(page, 'Update')
  await press(page, 'View Categorized TA List')

  const [row, first] = [button(page, 'Corner Store'), button(page, 'Marlow Market')]
  const isFirst = async () => ((await row.boundingBox())?.y ?? 0) < ((await first.boundingBox())?.y ?? 0)
  await backend.fault({ path: `${LISTS}/priority`, times: 1, drop: true })
  await dragRow(page, row, first)
  await expect(
    page.getByText('Something went wrong while updating the Categorized TA lists order'),
  ).toBeVisible()
  expect(await isFirst()).toBe(false)
  await dragRow(page, row, first)
  await expect(page.getByText('Categorized TA lists order is updated')).toBeVisible()
  expect(await isFirst()).toBe(true)

  const home = await openHome(browser, backend)
  await press(home, 'Corner Store')
  await expect(button(home, 'Farmhouse Gouda')).toBeVisible()
  await expect(button(home, 'Sharp Cheddar')).toBeHidden()
  await expect(home.getByText('Snacks & Sweets')).toBeHidden()

  await row.click()
  await backend.fault({ path: `${LISTS}/sublist/delete/*`, times: 1, drop: true })
  await press(page, 'Snacks & Sweets')
  await press(page, 'Delete this sublist')
  await expectAlert(page, 'Snacks & Sweets category and its products will be deleted', 'Delete')
  await expect(page.getByText('No connection. Please try again.')).toBeVisible()
  await press(page, 'Delete this sublist')
  await expectAlert(page, 'Snacks & Sweets category and its products will be deleted', 'Delete')
  await expect(page.getByText(/^Sublist \d+ is deleted$/)).toBeVisible()
  await expect(button(page, 'Dairy & Eggs')).toBeVisible()
  await expect(button(page, 'Snacks & Sweets')).toBeHidden()

  await press(page, 'Delete this list')
  await expectAlert(page, 'The list and its products will be deleted', 'Delete')
  await expect(page.getByText(/^TA List \d+ is deleted$/)).toBeVisible()
  await expect(row).toBeHidden()
  await expect(button(await openHome(browser, backend), 'Corner Store')).toBeHidden()
})
