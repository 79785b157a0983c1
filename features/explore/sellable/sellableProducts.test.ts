import { nextPageRequest } from '#/app/store/pagedList'
import { startApp, until } from '#/tests/realApp'
import {
  cancelSellableProductsSearchAction,
  getSellableProductsActions,
  setSellableProductsPriority,
} from './sellableProducts'

const start = async () => {
  const app = startApp()
  await app.signIn('promoted@work.example')
  await until(() => app.select(({ explore }) => explore.isFinished))
  const list = () => app.select(({ sellableProducts }) => sellableProducts)
  const ask = (request: Parameters<typeof getSellableProductsActions.request>[0]) =>
    app.store.dispatch(getSellableProductsActions.request(request))
  const load = async (request: Parameters<typeof ask>[0]) => {
    ask(request)
    await until(() => !list().isMoreFetching && !list().isSearching && !list().isRefreshing)
  }
  return { ...app, list, ask, load }
}

test('behind the few that the home brings come all the others', async () => {
  const app = await start()
  const { length } = app.list().products
  for (let next = nextPageRequest(app.list()); next; next = nextPageRequest(app.list())) await app.load(next)

  const ids = app.list().products.map(({ id }) => id)
  expect(ids.length).toBeGreaterThan(length)
  expect([new Set(ids).size, ids.length]).toEqual([app.list().total, app.list().total])
})

test('behind the products of before a failed search come more of them', async () => {
  const app = await start()
  await app.fault({ path: '/catalog/search', json: { status: 'failed' } })
  await app.load({ isSearching: true, searchText: 'milk' })
  await app.load({ isMoreFetching: true, page: 1 })

  const [, listing] = await app.requests('/catalog/search')
  expect(listing?.json).toMatchObject({ type: 'prioritySellable', term: 'sellable', from: 8, size: 8 })
})

test('a further page continues what shows, unless an order was saved meanwhile', async () => {
  const app = await start()
  await app.load({ isRefreshing: true, sortType: 'sellable' })
  await app.load({ isMoreFetching: true, page: 1 })
  const asked = await app.requests('/catalog/search')
  expect(asked.map(({ json }) => (json as { type: string }).type)).toEqual(['sellable', 'sellable'])

  await app.load({ isRefreshing: true })
  const turned = app
    .list()
    .products.map(({ id }) => id)
    .reverse()
  await app.fault({ path: '/catalog/search', held: true })
  app.ask({ isMoreFetching: true, page: 1 })
  app.store.dispatch(setSellableProductsPriority({ ids: turned }))
  await until(() => !app.list().isMoreFetching)
  await app.release()
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(app.list().products.map(({ id }) => id)).toEqual(turned)
})

test('a search leaves the list in place until it answers, and one that was cancelled changes nothing', async () => {
  const app = await start()
  const before = app.list().products
  app.ask({ isSearching: true, searchText: 'milk' })
  expect(app.list().products).toEqual(before)
  await until(() => !app.list().isSearching)
  expect(app.list().products.every(({ name }) => /milk/i.test(name))).toBe(true)

  await app.fault({ path: '/catalog/search', delayMs: 50 })
  app.ask({ isSearching: true, searchText: 'bread' })
  app.store.dispatch(cancelSellableProductsSearchAction())
  await new Promise(resolve => setTimeout(resolve, 300))
  expect(app.list()).toMatchObject({ products: [], isSearching: false })
})
