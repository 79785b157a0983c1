import { startApp, until } from '#/tests/realApp'
import { getFeaturedBrandsActions, setFeaturedBrandPriority } from './brandLists'

const LIST = '/catalog/navigation/brands'
const ORDER = '/promoteddataentry/brand/featured/priority'

/** Staff who see the featured brands. */
const start = async () => {
  const app = startApp()
  const state = () => app.select(({ featuredBrands }) => featuredBrands)
  const load = () => app.store.dispatch(getFeaturedBrandsActions.request())
  await app.signIn('promoted@work.example')
  load()
  await until(() => state().brands.length)
  const ids = () => state().brands.map(({ id }) => String(id))
  return { ...app, state, load, ids, order: ids().toReversed() }
}

test('brands lie where they were dropped, whatever a load brings that began before', async () => {
  const { store, backend, fault, requests, state, load, ids, order } = await start()
  const asked = (await requests(LIST)).length
  await fault({ path: `${LIST}*`, times: 1, held: true })
  load()
  await until(async () => (await requests(LIST)).length > asked)
  store.dispatch(setFeaturedBrandPriority({ ids: order }))
  expect(ids()).toEqual(order)
  await until(() => !state().isFetching)
  await backend.request('/__test/release', { method: 'POST' })
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(ids()).toEqual(order)

  load()
  await until(() => !state().isFetching)
  expect(ids()).toEqual(order)
})

test.each([
  ['is refused', { json: { status: 'failed' } }],
  ['is lost', { drop: true }],
  ['is answered without the brands', { json: { status: 'success' } }],
])('an order that %s leaves the brands as they were dropped', async (_case, answer) => {
  const { store, fault, requests, state, ids, order } = await start()
  await fault({ path: ORDER, ...answer })
  store.dispatch(setFeaturedBrandPriority({ ids: order }))
  await until(async () => (await requests(ORDER)).length && !state().isFetching)
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(ids()).toEqual(order)
  expect((await requests(ORDER))[0]?.json).toEqual({ brands: order })
})
