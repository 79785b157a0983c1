import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { pagedList } from '#/app/store/pagedList'
import { PagedList } from './PagedList'

// The list library needs a real page to draw in.
jest.mock('@shopify/flash-list', () => ({ FlashList: () => null }))

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

test('a list out of which staff have taken everything goes on by itself, until a page fails', async () => {
  const list = pagedList<{ id: number }>({ pageSize: 2 })
  const paging = { ...list.initialState }
  list.success(paging, { payload: { products: [{ id: 1 }, { id: 2 }], total: 5 } })
  const load = jest.fn()
  const root = createRoot(document.createElement('div'))
  const show = () =>
    act(async () =>
      root.render(
        <PagedList items={paging.products} paging={{ ...paging }} load={load} renderItem={() => <></>} />,
      ),
    )
  await show()
  expect(load).not.toHaveBeenCalled()

  list.countDecisions(paging, 2)
  list.remove(paging, [1, 2])
  await show()
  const next = { isMoreFetching: true, page: 0 }
  expect(load.mock.calls).toEqual([[next]])

  list.request(paging, { payload: next })
  await show()
  list.success(paging, { payload: { ...next, products: [{ id: 2 }], total: 5 } })
  await show()
  expect(load.mock.calls).toEqual([[next], [{ isMoreFetching: true, page: 1 }]])

  list.failure(paging, { payload: {} })
  await show()
  expect(load).toHaveBeenCalledTimes(2)
})
