import { startApp } from '#/tests/realApp'
import { holdReadsDuring, isOutdated, productSaved, readAhead, readProduct } from './savedProducts'

test.each([
  ['was just listed', { id: 3 }, false],
  ['was listed half a minute ago', { id: 3, listedAt: Date.now() - 30_000 }, true],
  ['was saved, with a number for its id', { id: '1' }, true],
  ['was saved, with a text for its id', { id: 2 }, true],
  ['was found by a search', { id: 3, _class: 'hit' }, true],
])('whether a product that %s is read again before it is edited', (_case, product, isRead) => {
  const { store, select } = startApp()
  for (const id of [1, '2']) store.dispatch(productSaved(id))
  const saved = select(state => state.savedProducts)
  expect(isOutdated({ listedAt: Date.now(), ...product }, saved)).toBe(isRead)
})

test('what is read again joins what the list adds, and what a colleague has emptied stays empty', async () => {
  const app = startApp()
  await app.signIn('admin@work.example')
  const product = { id: 'a/1', name: 'Oat milk', approvalStatusException: '' }
  const json = { status: 'success', product: { ...product, claims: null } }
  await app.fault({ path: '/employee/product/id/a%2F1', json })
  const listed = {
    id: 'a/1',
    name: 'Oats',
    imageProposals: [],
    approvalStatusException: 'Old',
    claims: 'Old',
    _class: 'hit',
  }

  expect(await readProduct(listed)).toEqual({ ...product, imageProposals: [] })
  await app.fault({ path: '/employee/product/id/*', json: { status: 'success' } })
  await expect(readProduct(listed)).rejects.toEqual({ status: 'success' })
})

test('what was read ahead is read again once it is old', async () => {
  const app = startApp()
  await app.signIn('admin@work.example')
  for (const name of ['Oats', 'Oat milk'])
    await app.fault({
      path: '/employee/product/id/3',
      json: { status: 'success', product: { id: 3, name } },
    })
  const latest = readAhead({ id: 3 })

  expect(await latest()).toMatchObject({ name: 'Oats' })
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 30_000)
  expect(await latest()).toMatchObject({ name: 'Oat milk' })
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
