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
      remove: (state, { payload }: PayloadAction<string>) => list.remove(state, [...payload]),
      decide: (state, { payload }: PayloadAction<number>) => list.countDecisions(state, payload),
    },
  })
  const store = configureStore({ reducer: slice.reducer })
  const { request, success, failure, remove, decide } = slice.actions
  const answer = (payload: Answer) => store.dispatch(success(payload))
  return {
    state: store.getState,
    request: (payload: PageRequest) => store.dispatch(request(payload)),
    answer,
    remove: (aisles: string) => store.dispatch(remove(aisles)),
    decide: (amount: number) => store.dispatch(decide(amount)),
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
  [1, 1],
  [2, 1],
  [3, 0],
  [9, 0],
])(
  'after %i decisions the next page is number %i: the server may have lost as many items',
  (decisions, page) => {
    const list = createList()
    list.loadFirstPage()
    list.loadNextPage(['c', 'd'])
    list.decide(decisions)

    expect(nextPageRequest(list.state())).toEqual({ isMoreFetching: true, page })
  },
)

test('a page that decisions have overtaken is taken in, and what it lacks comes with the next one', () => {
  const list = createList()
  list.loadFirstPage()
  const next = nextPageRequest(list.state()) ?? {}
  list.request(next)
  list.decide(1)
  list.remove('a')
  // The server's list has moved up by one, over the border of the page.
  list.answer({ aisles: ['d', 'e'], total: 4, ...next })
  expect(list.state()).toMatchObject({ aisles: ['b', 'd', 'e'], isFinished: false })
  list.loadNextPage(['b', 'c'], 4)

  expect(list.state()).toMatchObject({ aisles: ['b', 'd', 'e', 'c'], isFinished: false })
})

test('what has left stays away from further pages, until the list begins anew', () => {
  const list = createList()
  list.loadFirstPage()
  list.remove('a')
  list.loadNextPage(['a', 'c'])
  expect(list.state().aisles).toEqual(['b', 'c'])
  list.request({ isRefreshing: true })
  list.remove('b')
  list.answer({ aisles: ['a', 'b'], total: 2, isRefreshing: true })

  expect(list.state().aisles).toEqual(['a'])
})
