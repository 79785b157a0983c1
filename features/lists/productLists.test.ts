import { LOGOUT } from '#/app/store/actionTypes'
import { startApp, until } from '#/tests/realApp'
import { productListCreate, productListRemove, productListRequest, productListUpdate } from './productLists'
import { changeCurrentList } from './productsFromList'

const UPDATE = '/profile/favorites/v2/list/update'
const FAVORITES = 210001
const WEEKLY_SHOP = 210002

const start = async (email = 'shopper@home.example') => {
  const app = startApp()
  await app.signIn(email)
  await until(() => app.select(state => state.favoritesIds.listId))
  const lists = () => app.select(state => state.productLists)
  const load = async (productId?: number) => {
    app.store.dispatch(productListRequest({ isInitialFetching: true, productId }))
    await until(() => !lists().isFetching)
  }
  return {
    ...app,
    lists,
    isFavorite: (id: number) => app.select(state => state.favoritesIds.productIds[id]) ?? false,
    load,
    /** Returns when the held answers have arrived: that to a new request comes after them. */
    receiveHeld: async () => {
      await app.release()
      await load()
    },
    like: (productId: number) =>
      app.store.dispatch(productListUpdate({ productId, listsIdsToAdd: [FAVORITES], listsIdsToDelete: [] })),
    unlike: (productId: number) =>
      app.store.dispatch(productListUpdate({ productId, listsIdsToAdd: [], listsIdsToDelete: [FAVORITES] })),
    hasUpdated: () => until(() => lists().isUpdatingFinished),
  }
}

test('quick changes all arrive', async () => {
  const app = await start()
  const products = [400100, 400101, 400102]
  for (const id of products) app.like(id)
  await until(() => products.every(app.isFavorite))

  expect(await app.requests(UPDATE)).toHaveLength(products.length)
})

test('of two hearts tapped quickly, each follows its own answer', async () => {
  const app = await start()
  await app.fault({ path: UPDATE, held: true })

  app.like(400100)
  await until(async () => (await app.requests(UPDATE)).length === 1)
  app.like(400101)
  await app.hasUpdated()
  expect([app.isFavorite(400100), app.isFavorite(400101)]).toEqual([false, true])

  await app.release()
  await until(() => app.isFavorite(400100))
  expect(app.lists().productId).toBe(400101)
})

test('for one product the newest change decides, however late the answer to an older one', async () => {
  const app = await start()
  const late = {
    status: 'success',
    list: [{ id: FAVORITES, listType: 'favorite', withProduct: true }],
    total: 1,
  }
  await app.fault({ path: UPDATE, held: true, json: late })

  app.like(400100)
  await until(async () => (await app.requests(UPDATE)).length === 1)
  app.unlike(400100)
  await app.hasUpdated()
  await app.receiveHeld()

  expect(app.isFavorite(400100)).toBe(false)
})

test('after a sign-out no heart is set', async () => {
  const app = await start()
  await app.fault({ path: UPDATE, held: true })

  app.like(400100)
  await until(async () => (await app.requests(UPDATE)).length === 1)
  app.store.dispatch({ type: LOGOUT })
  await app.receiveHeld()

  expect(app.select(state => state.favoritesIds)).toMatchObject({ productIds: {}, listId: '', total: 0 })
})

test('the first favorite makes the list that the next ones go to', async () => {
  const app = await start('vip@home.example')
  expect(app.select(state => state.favoritesIds.listId)).toBe('favorite')

  app.store.dispatch(productListUpdate({ productId: 400100, listsToAdd: ['favorite'] }))
  await app.hasUpdated()

  expect(app.isFavorite(400100)).toBe(true)
  expect(Number(app.select(state => state.favoritesIds.listId))).toBe(app.lists().list[0]?.id)
})

test("a heart leaves the marks of another product's page alone", async () => {
  const app = await start()
  await app.load(400013)
  const marked = app.lists().list.filter(({ withProduct }) => withProduct)
  expect(marked.map(({ id }) => id)).toEqual([WEEKLY_SHOP])

  app.like(400100)
  await app.hasUpdated()

  expect(app.lists().list.filter(({ withProduct }) => withProduct)).toEqual(marked)
})

test.each([
  ['nothing', {}],
  ['a name of blanks', { id: WEEKLY_SHOP, updatedName: '  ' }],
])('an update with %s to send is ignored', async (_what, update) => {
  const app = await start()
  app.store.dispatch(productListUpdate(update))
  expect(app.lists().isUpdatingFinished).toBe(true)
})

test.each([
  ['add', productListCreate({ listName: 'Tea', listType: 'custom', location: '', withToasts: false })],
  ['remove/*', productListRemove({ id: WEEKLY_SHOP })],
])('the lists stay when the answer to "%s" holds none', async (path, change) => {
  const app = await start()
  await app.load()
  const before = app.lists().list
  await app.fault({ path: `/profile/favorites/v2/list/${path}`, json: { status: 'success' } })
  app.store.dispatch(change)
  await until(() => app.lists().isCreationFinished && app.lists().isRemovingFinished)
  expect(app.lists().list).toEqual(before)
})

test.each([
  ['a failed load leaves', '', productListRequest({ isInitialFetching: true }), false],
  ['any other failure ends', '/remove/*', productListRemove({ id: WEEKLY_SHOP }), true],
])('%s the wait for a new list', async (_what, path, request, isEnded) => {
  const app = await start()
  await app.fault({ path: '/profile/favorites/v2/list/add', held: true })
  await app.fault({ path: `/profile/favorites/v2/list${path}*`, status: 500, json: {} })
  app.store.dispatch(
    productListCreate({ listName: 'Tea', listType: 'custom', location: '', withToasts: false }),
  )
  app.store.dispatch(request)
  await until(() => app.lists().error)
  expect(app.lists().isCreationFinished).toBe(isEnded)
  await app.release()
  await until(() => app.lists().creation?.isDone)
})

test('a list that was deleted elsewhere is on offer no longer than until it refuses a change', async () => {
  const app = await start()
  await app.load(400100)
  const token = app.select(state => state.auth.access_token)
  await app.backend.request(`/profile/favorites/v2/list/remove/${WEEKLY_SHOP}`, {
    method: 'DELETE',
    headers: { Authorization: `Bearer ${token}` },
  })
  const isOffered = () => app.lists().list.some(({ id }) => String(id) === String(WEEKLY_SHOP))
  expect(isOffered()).toBe(true)

  app.store.dispatch(productListUpdate({ productId: 400100, listsIdsToAdd: [FAVORITES, WEEKLY_SHOP] }))
  await until(() => !isOffered())
  expect(app.lists().productId).toBe(400100)
})

test('a list renamed in one tab does not take over the title of the one open in another', async () => {
  const app = await start()
  const other = { type: 'custom', title: 'lunch boxes', id: 210003 } as const
  app.store.dispatch(changeCurrentList(other))

  app.store.dispatch(productListUpdate({ id: WEEKLY_SHOP, updatedName: 'Sunday ' }))
  await app.hasUpdated()

  expect(app.select(state => state.productsFromList.selectedList)).toEqual(other)
})

test('more lists than a page holds arrive once each, also after a renaming has set the page back', async () => {
  const app = await start()
  for (let count = 0; count < 40; count += 1) {
    app.store.dispatch(
      productListCreate({ listName: `List ${count}`, listType: 'custom', location: '', withToasts: false }),
    )
    await until(() => app.lists().isCreationFinished)
  }
  await app.load()
  const loadNext = async () => {
    app.store.dispatch(productListRequest({ isMoreFetching: true, page: app.lists().page + 1 }))
    await until(() => !app.lists().isMoreFetching)
  }
  await loadNext()
  app.store.dispatch(productListUpdate({ id: WEEKLY_SHOP, updatedName: 'Sunday' }))
  await app.hasUpdated()
  await loadNext()

  const names = app.lists().list.map(({ name }) => name)
  expect([names.length, new Set(names).size, names.includes('Sunday')]).toEqual([44, 44, true])
  expect(app.lists().isFinished).toBe(true)
})
