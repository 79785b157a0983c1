import { startApp } from '#/tests/realApp'
import { holdReadsDuring, isOutdated, productSaved, readProduct } from './savedProducts'

test('a product that was saved, or that a search found, is read again before it is edited', async () => {
  const { store, select } = startApp()
  for (const id of [1, '2']) store.dispatch(productSaved(id))

  const saved = select(state => state.savedProducts)
  const products = [{ id: '1' }, { id: 2 }, { id: 3 }, { id: 4, _class: 'hit' }]
  expect(products.map(product => isOutdated(product, saved))).toEqual([true, true, false, true])
})

test('what is read again joins what the list knows', async () => {
  const app = startApp()
  await app.signIn('admin@work.example')
  const product = { id: 'a/1', name: 'Oat milk', approvalStatusException: '' }
  await app.fault({ path: '/employee/product/id/a%2F1', json: { status: 'success', product } })
  const listed = {
    id: 'a/1',
    name: 'Oats',
    imageProposals: [],
    approvalStatusException: 'Old',
    _class: 'hit',
  }

  expect(await readProduct(listed)).toEqual({ ...product, imageProposals: [] })
  await app.fault({ path: '/employee/product/id/*', json: { status: 'success' } })
  await expect(readProduct(listed)).rejects.toEqual({ status: 'success' })
})

test('a product that is being saved is read after the save', async () => {
  const app = startApp()
  await app.signIn('admin@work.example')
  const steps: string[] = []
  let endSave = () => {}
  const save = new Promise<void>(resolve => {
    endSave = resolve
  })
  holdReadsDuring('400001', save)

  const reading = readProduct({ id: 400001 }).then(() => steps.push('read'))
  await readProduct({ id: 400002 })
  steps.push('saved')
  endSave()
  await reading
  expect(steps).toEqual(['saved', 'read'])
})
