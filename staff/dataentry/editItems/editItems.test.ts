import { nextPageRequest } from '#/app/store/pagedList'
import { startApp, until } from '#/tests/realApp'
import { editItems, editItemsDE } from './editItems'

const products = Array.from({ length: 8 }, (_, id) => ({ id: id + 1 }))
const firstPage = { isInitialFetching: true }

const lists = {
  admin: { queue: editItems, slice: 'productsWithEmptyProperties', path: '/employee' },
  dataentry: { queue: editItemsDE, slice: 'productsWithEmptyPropertiesDE', path: '/dataentry' },
} as const

const start = async (account: keyof typeof lists) => {
  const { queue, slice, path } = lists[account]
  const app = startApp()
  await app.signIn(`${account}@work.example`)
  const { request } = queue.actions
  const held = () => app.select(state => state[slice])
  return {
    held,
    dispatch: app.store.dispatch,
    load: async (asked: Parameters<typeof request>[0], answer?: object) => {
      const list = `${path}/listProductsWithEmptyProperties`
      if (answer) await app.fault({ path: `${list}*`, json: { status: 'success', ...answer } })
      app.store.dispatch(request(asked))
      await until(() => {
        const { isInitialFetching, isMoreFetching, isRefreshing, isSearching } = held()
        return !(isInitialFetching || isMoreFetching || isRefreshing || isSearching)
      })
      const sent = (await app.requests(list)).at(-1)
      return Object.entries(sent?.query ?? {})
        .flat()
        .join(' ')
    },
  }
}

test('each list starts with what its staff can do best', async () => {
  const admin = await start('admin')
  expect(await admin.load(firstPage)).toBe('size 8 page 0 sort default withSkipped false')
  const plain = await start('dataentry')
  expect(await plain.load(firstPage)).toBe(
    'size 8 page 0 sort scan withSkipped true missingFilter ingredients ' +
      'ingredientsFilter ingredients_missing_image_present categoriesFilter missing approvalStatus pending_approval',
  )
  expect(plain.held().products.length).toBeGreaterThan(0)
})

test('order, filters and search go with every page up to the last one', async () => {
  const { load, dispatch, held } = await start('dataentry')
  dispatch(editItemsDE.setSort('date'))
  dispatch(editItemsDE.setFilters({ missingFilter: 'brand', approvalStatus: null }))
  const question = 'sort date term rye withSkipped true missingFilter brand'
  expect(await load({ isSearching: true, searchText: 'rye' }, { products, total: 9 })).toBe(
    `size 8 page 0 ${question}`,
  )
  expect(await load(nextPageRequest(held()) ?? {}, { products: [{ id: 9 }], total: 9 })).toBe(
    `size 8 page 1 ${question}`,
  )
  expect(held()).toMatchObject({ isFinished: true, products: { length: 9 } })
})

test('a text too short to search for narrows the list once it is refreshed, and its further pages from then on', async () => {
  const { load, held } = await start('admin')
  const loadMore = () =>
    load({ ...nextPageRequest(held()), searchText: 'ry' }, { products: [{ id: 9 }], total: 20 })
  await load(firstPage, { products, total: 20 })
  expect(await loadMore()).toBe('size 8 page 1 sort default withSkipped false')
  expect(held().products).toHaveLength(9)
  expect(await load({ isRefreshing: true, searchText: 'r' }, { products, total: 20 })).toMatch(
    /page 0 .* term r /,
  )
  expect(await loadMore()).toMatch(/page 1 .* term r /)
  expect(await load(firstPage, { products, total: 8 })).not.toMatch('term')
})
