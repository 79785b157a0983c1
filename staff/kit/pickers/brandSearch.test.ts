import { startApp, until } from '#/tests/realApp'
import { clearBrandSearch, searchForBrandsActions } from './brandSearch'

const PATH = '/employee/searchBrands'
const found = [{ id: 'brand-7', originalId: 7, name: 'Marlow' }]

/** Staff who have searched for "mar" and found a brand, and a store of that name. */
const start = async () => {
  const app = startApp()
  const state = () => app.select(({ brandSearch }) => brandSearch)
  const search = (searchedValue: string) =>
    app.store.dispatch(searchForBrandsActions.request({ searchedValue }))
  const store = { id: 'store-7', originalId: 7, name: 'Marlow', type: 'store' }
  await app.signIn('promoted@work.example')
  await app.fault({ path: PATH, times: 1, json: { status: 'success', results: [...found, store] } })
  search('mar')
  expect(state().isFetching).toBe(true)
  await until(() => !state().isFetching)
  return { ...app, state, search }
}

test('staff find brands, and no stores', async () => {
  const { state, requests } = await start()
  expect(state()).toEqual({ searchedValue: 'mar', brands: found, isFetching: false })
  expect((await requests(PATH)).map(({ json }) => json)).toEqual([{ term: 'mar', size: 100 }])
})

test.each([
  ['refused', { json: { status: 'failed' } }],
  ['lost', { drop: true }],
])('a search that is %s leaves what the last one found', async (_case, fault) => {
  const app = await start()
  await app.fault({ path: PATH, ...fault })
  app.search('marl')
  await until(() => !app.state().isFetching)
  expect(app.state().brands).toEqual(found)
})

test('a text too short to be searched for is not waited for', async () => {
  const { state, search, requests } = await start()
  search('ma')
  expect(state()).toEqual({ searchedValue: 'ma', brands: found, isFetching: false })
  expect(await requests(PATH)).toHaveLength(1)
})

test('an answer that comes after the search was ended is dropped', async () => {
  const { store, state, search, fault, backend, requests } = await start()
  await fault({ path: PATH, held: true })
  search('oat')
  await until(async () => (await requests(PATH)).length === 2)
  store.dispatch(clearBrandSearch())
  await backend.request('/__test/release', { method: 'POST' })
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(state()).toEqual({ searchedValue: '', brands: [], isFetching: false })
})
