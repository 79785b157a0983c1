import { configureStore, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { nextPageRequest, pagedList } from './pagedList'
import type { PageRequest } from './pagedSteps'

interface Answer extends PageRequest {
  aisles: string[]
  total: number
}

const createList = (settings?: {
  closingFailure?: number
  firstPageResets?: object
  isOpenAfterFirstPage?: boolean
}) => {
  const list = pagedList<string, 'aisles'>({ pageSize: 2, items: 'aisles', ...settings })
  const slice = createSlice({
    name: 'aisles',
    initialState: list.initialState,
    reducers: {
      request: (state, action: PayloadAction<PageRequest>) => list.request(state, action),
      success: (state, action: PayloadAction<Answer>) => list.success(state, action),
      failure: (state, action: PayloadAction<unknown>) => list.failure(state, action),
      remove: (state, { payload }: PayloadAction<string>) =>
        list.remove(state, aisle => payload.includes(aisle)),
    },
  })
  const store = configureStore({ reducer: slice.reducer })
  const { request, success, failure, remove } = slice.actions
  const answer = (payload: Answer) => store.dispatch(success(payload))
  return {
    state: store.getState,
    request: (payload: PageRequest) => store.dispatch(request(payload)),
    answer,
    remove: (aisles: string) => store.dispatch(remove(aisles)),
    fail: () => store.dispatch(failure({ status: 'failed' })),
    loadFirstPage: () => answer({ aisles: ['a', 'b'], total: 5, page: 0, isInitialFetching: true }),
    loadNextPage: (aisles: string[], total = 5) => {
      const next = nextPageRequest(store.getState()) ?? {}
      store.dispatch(request(next))
      answer({ aisles, total, ...next })
    },
  }
}

test('a page that failed is asked for again', () => {
  const list = createList()
  list.loadFirstPage()
  list.request({ isMoreFetching: true, page: 1 })
  list.fail()

  expect(nextPageRequest(list.state())).toEqual({ isMoreFetching: true, page: 1 })
  list.loadNextPage(['c', 'd'])
  list.loadNextPage(['e'])
  expect(list.state()).toMatchObject({ aisles: ['a', 'b', 'c', 'd', 'e'], isFinished: true })
})

test('what moved to the next page meanwhile stands in the list once', () => {
  const list = createList()
  list.loadFirstPage()
  list.loadNextPage(['b', 'c'])

  expect(list.state().aisles).toEqual(['a', 'b', 'c'])
})

test.each([
  ['search', { isSearching: true, term: 'salt' }, { term: 'salt' }],
  ['filter', { isInitialFetching: true, sort: 'scan' }, { term: '', sort: 'scan' }],
])('a failed %s shows nothing that was found without it', (_what, request, kept) => {
  const list = createList({ firstPageResets: { term: '' } })
  list.loadFirstPage()
  list.request(request)
  expect(nextPageRequest(list.state())).toBeUndefined()
  list.fail()

  expect(list.state()).toMatchObject({ aisles: [], total: 0, errorCounter: 1, ...kept })
})

test('a refresh that fails leaves the list where it was', () => {
  const list = createList()
  list.loadFirstPage()
  list.loadNextPage(['c', 'd'])
  list.request({ isRefreshing: true })
  list.fail()

  expect(nextPageRequest(list.state())).toEqual({ isMoreFetching: true, page: 2 })
})

test('a refresh that overtakes a further page ends its loading', () => {
  const list = createList()
  list.loadFirstPage()
  list.request({ isMoreFetching: true, page: 1 })
  list.request({ isRefreshing: true })

  expect(list.state()).toMatchObject({ isMoreFetching: false, isRefreshing: true })
})

test('a further page that comes after the list began anew is dropped', () => {
  const list = createList()
  list.loadFirstPage()
  list.loadNextPage(['c', 'd'])
  list.request({ isMoreFetching: true, page: 2 })
  list.loadFirstPage()
  list.answer({ aisles: ['e'], total: 5, isMoreFetching: true, page: 2 })

  expect(list.state().aisles).toEqual(['a', 'b'])
  expect(nextPageRequest(list.state())).toEqual({ isMoreFetching: true, page: 1 })
})

test('where first pages do not know the total, only a further one ends the list', () => {
  const list = createList({ isOpenAfterFirstPage: true })
  list.answer({ aisles: ['a', 'b'], total: 2, page: 0, isInitialFetching: true })
  expect(list.state().isFinished).toBe(false)
  list.loadNextPage([], 2)
  expect(list.state()).toMatchObject({ aisles: ['a', 'b'], isFinished: true })
})

test.each([
  ['the fifth failure in a row', undefined, 5],
  ['the sixth, where a list says so', 6, 6],
])('%s closes the list', (_which, closingFailure, failures) => {
  const list = createList({ closingFailure })
  for (let failure = 1; failure < failures; failure += 1) list.fail()
  expect(list.state().isFinished).toBe(false)
  list.fail()
  expect(list.state().isFinished).toBe(true)
})

test.each([
  ['a', { isMoreFetching: true, page: 1 }],
  ['ab', { isMoreFetching: true, page: 1 }],
  ['abc', { isMoreFetching: true, page: 0 }],
  ['abcd', { isInitialFetching: true }],
])('once %s are taken out, the next page begins where the list now ends', (gone, next) => {
  const list = createList()
  list.loadFirstPage()
  list.loadNextPage(['c', 'd'])
  for (const aisle of gone) list.remove(aisle)

  expect(nextPageRequest(list.state())).toEqual(next)
})

test('a page on its way while an item is taken out is asked for again', () => {
  const list = createList()
  list.loadFirstPage()
  const next = nextPageRequest(list.state()) ?? {}
  list.request(next)
  list.remove('a')
  list.answer({ aisles: ['d', 'e'], total: 5, ...next })

  expect(list.state().aisles).toEqual(['b'])
  expect(nextPageRequest(list.state())).toEqual({ isMoreFetching: true, page: 0 })
})

test('a list whose items were all taken out begins anew once, not again after each failure', () => {
  const list = createList()
  list.loadFirstPage()
  list.remove('ab')
  list.request(nextPageRequest(list.state()) ?? {})
  list.fail()

  expect(nextPageRequest(list.state())).toBeUndefined()
})
