import { configureStore, createSlice, Tuple } from '@reduxjs/toolkit'
import { AccessibilityInfo } from 'react-native'
import { runSaga } from 'redux-saga'
import { endpointSchema } from '#/app/api/endpointSchema'
import { startApp } from '#/tests/realApp'
import { pagedList } from './pagedList'
import type { PageRequest } from './pagedSteps'
import { pageWorker } from './pageWorker'

interface BrandsRequest extends PageRequest {
  term?: string
}

const pages = pagedList<{ id: number }, 'brands'>({ pageSize: 2, items: 'brands' })
const brands = createSlice({
  name: 'brands',
  initialState: pages.initialState,
  reducers: { request: pages.request, success: pages.success, failure: pages.failure },
})

const start = async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const { dispatch, getState } = configureStore({ reducer: brands.reducer, middleware: () => new Tuple() })
  const worker = pageWorker({
    pages,
    actions: brands.actions,
    ask: ({ term, page }: BrandsRequest & { page: number }) =>
      term
        ? { endpoint: endpointSchema.catalog.search, json: { term, from: page * 2 }, answerItems: 'results' }
        : { endpoint: endpointSchema.catalog['navigation/brands'], query: { sort: 'name:asc', term } },
    failures: () => getState().errorCounter,
  })
  return {
    ...app,
    list: getState,
    load: async (payload: BrandsRequest) => {
      dispatch(brands.actions.request(payload))
      const io = { dispatch, getState: app.store.getState }
      await runSaga(io, worker, { type: 'request', payload }).toPromise()
    },
  }
}

test('a list is asked for page by page, and a search of it by another road', async () => {
  const app = await start()
  const answer = { status: 'success', total: 4 }
  await app.fault({
    path: '/catalog/navigation/brands*',
    json: { ...answer, brands: [{ id: 1 }, { id: 2 }] },
  })
  await app.load({ isInitialFetching: true })
  await app.fault({
    path: '/catalog/navigation/brands*',
    json: { ...answer, brands: [{ id: 3 }, { id: 4 }] },
  })
  await app.load({ isMoreFetching: true, page: 1 })
  expect(app.list()).toMatchObject({ brands: [{ id: 1 }, { id: 2 }, { id: 3 }, { id: 4 }], isFinished: true })

  await app.fault({ path: '/catalog/search', json: { ...answer, results: [{ id: 3 }] } })
  await app.load({ isSearching: true, term: 'salt' })
  expect(app.list().brands).toEqual([{ id: 3 }])

  const queries = (await app.requests('/catalog/navigation/brands')).map(({ query }) => query)
  expect(queries).toEqual(['0', '1'].map(page => ({ size: '2', page, sort: 'name:asc' })))
  expect((await app.requests('/catalog/search'))[0]?.json).toEqual({ term: 'salt', from: 0 })
})

test.each([
  ['refusal', { json: { status: 'failed' } }],
  ['success with an error', { json: { status: 'success', error: 'Busy', brands: [] } }],
  ['list that is none', { json: { status: 'success', brands: {} } }],
  ['broken connection', { drop: true }],
])('a %s is a failure, told once it is the sixth in a row', async (_what, fault) => {
  const app = await start()
  await app.fault({ path: '/catalog/navigation/brands*', times: 6, ...fault })
  const told = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  for (let failure = 1; failure <= 6; failure += 1) {
    expect(told).not.toHaveBeenCalled()
    await app.load({ isInitialFetching: true })
  }
  expect(told).toHaveBeenCalledWith('Something went wrong. Try again later.')
  expect(app.list()).toMatchObject({ isInitialFetching: false, errorCounter: 6 })
})

test('an answer without a list counts as an empty page', async () => {
  const app = await start()
  await app.fault({ path: '/catalog/navigation/brands*', json: { status: 'success' } })
  await app.load({ isInitialFetching: true })
  expect(app.list()).toMatchObject({ brands: [], errorCounter: 0 })
})
