import { startApp, until } from '#/tests/realApp'
import { adminTaListsRequest, deleteTaLists, setTaListsPriority } from './adminTaLists'
import { type ListDraft, listDraftOf, listForm } from './listForm'
import { multipleProductsSearchClear, multipleProductsSearchRequest } from './multipleProductsSearch'

const LISTS = '/promoteddataentry/taLists'
const SEARCH = '/catalog/search'

const start = async () => {
  const app = startApp()
  await app.signIn('promoted@work.example')
  return {
    ...app,
    lists: () => app.select(state => state.adminTaLists),
    ids: () => app.select(state => state.adminTaLists.adminTaLists.map(({ id }) => String(id))),
    search: () => app.select(state => state.taListsProducts),
    release: () => app.backend.request('/__test/release', { method: 'POST' }),
  }
}

const startWithLists = async () => {
  const app = await start()
  app.store.dispatch(adminTaListsRequest())
  await until(() => !app.lists().isFetching)
  return app
}

test('a load that was under way when a list was moved does not put it back', async () => {
  const { store, lists, ids, fault, requests, release, select } = await startWithLists()
  const order = ids().toReversed()
  await fault({ path: `${LISTS}*`, held: true })
  store.dispatch(adminTaListsRequest({ isRefreshing: true }))
  await until(async () => (await requests(LISTS)).length === 2)
  store.dispatch(setTaListsPriority(order))
  expect(ids()).toEqual(order)
  await until(() => !lists().isRefreshing)
  await release()
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(ids()).toEqual(order)
  expect(select(state => state.taLists.taLists.map(({ id }) => String(id)))).toEqual(order)
})

test('a list that could not be deleted stays, one that could leaves the lists of the shopper too', async () => {
  const { store, lists, ids, fault, select } = await startWithLists()
  const [id = '', ...others] = ids()
  store.dispatch(setTaListsPriority(ids()))
  await until(() => select(state => state.taLists.taLists.length))
  await fault({ path: '/promoteddataentry/taList/delete/*', times: 1, drop: true })
  store.dispatch(deleteTaLists({ id }))
  await until(() => lists().error instanceof Error)
  expect(ids()).toEqual([id, ...others])

  store.dispatch(deleteTaLists({ id }))
  await until(() => ids().length === others.length)
  expect(select(state => state.taLists.taLists.map(list => String(list.id)))).toEqual(others)
})

test('only the answer to the last text counts, and a failed search keeps what was found', async () => {
  const { store, search, fault, requests, release } = await start()
  const look = (searchText: string) => store.dispatch(multipleProductsSearchRequest({ searchText }))
  look('oat')
  await until(() => !search().isFetching)
  const { result } = search()
  expect(result.length).toBeGreaterThan(0)

  await fault({ path: SEARCH, times: 1, drop: true })
  look('rice')
  await until(() => !search().isFetching)
  expect(search().result).toBe(result)

  await fault({ path: SEARCH, times: 1, held: true })
  look('corn')
  await until(async () => (await requests(SEARCH)).length === 3)
  store.dispatch(multipleProductsSearchClear())
  await release()
  await fault({ path: SEARCH, times: 1, json: { status: 'success' } })
  look('wheat')
  await until(() => !search().isFetching)
  expect(search()).toMatchObject({ latestSearchText: 'wheat', result: [] })
})

const list = { id: 7, name: 'Picnic', image: 'https://pictures.example/7.png', isActive: true }
const products = [
  { id: 12, name: 'Oats' },
  { id: 7, name: 'Rice' },
]

test.each<[string, Parameters<typeof listForm>[0], ListDraft, string[][]]>([
  [
    'a new list',
    'taList',
    listDraftOf(),
    [
      ['name', ''],
      ['isActive', 'false'],
      ['isInstacartLinkActive', 'false'],
      ['products', ''],
    ],
  ],
  [
    'a changed list',
    'taList',
    listDraftOf({ ...list, instacartRetailer: { id: 3, name: 'Marlow' } }, products),
    [
      ['id', '7'],
      ['name', 'Picnic'],
      ['isActive', 'true'],
      ['isInstacartLinkActive', 'false'],
      ['instacartRetailerId', '3'],
      ['products', '12, 7'],
    ],
  ],
  [
    'a changed list by store, without a retailer',
    'categorizedTaList',
    listDraftOf(list, products),
    [
      ['id', '7'],
      ['name', 'Picnic'],
      ['isActive', 'true'],
      ['instacartRetailerId', '0'],
      ['productsToAdd', '12, 7'],
    ],
  ],
])('%s is sent', async (_case, kind, draft, fields) => {
  expect([...(await listForm(kind, draft))]).toEqual(fields)
})
