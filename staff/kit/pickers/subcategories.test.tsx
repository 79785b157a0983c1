import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { startApp, until } from '#/tests/realApp'
import { getSubcategoriesActions, type Subcategory, useFetchSubcategoriesIfEmpty } from './subcategories'

const PATH = '/employee/category/list'
const categories = [{ id: '100025', name: 'Bars' }]

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

/** Staff with all subcategories, which the sign-in has loaded. */
const start = async () => {
  const app = startApp()
  const state = () => app.select(({ subcategories }) => subcategories)
  await app.fault({ path: PATH, json: { status: 'success', categories } })
  await app.signIn('promoted@work.example')
  await until(() => state().subcategories.length > 0)
  return { ...app, state }
}

test.each([
  ['fails, they stay', { status: 'failed' }, { subcategories: categories, error: { status: 'failed' } }],
  ['brings none', { status: 'success', categories: null }, { subcategories: [], error: {} }],
])('staff have all subcategories by name; when a later request %s', async (_case, reply, kept) => {
  const { fault, store, state, requests } = await start()
  await fault({ path: PATH, json: reply })
  store.dispatch(getSubcategoriesActions.request())
  await until(() => !state().isFetching)
  expect(state()).toEqual({ isFetching: false, ...kept })
  expect((await requests(PATH))[0]?.query).toEqual({ sort: 'name:asc', size: '0' })
})

function Editor({ known }: { known: Subcategory[] }) {
  useFetchSubcategoriesIfEmpty(known)
  return null
}

test('an editor asks for the subcategories only if there are none', async () => {
  const { store, state, requests } = await start()
  for (const known of [categories, []]) {
    const root = createRoot(document.createElement('div'))
    await act(async () =>
      root.render(
        <Provider store={store}>
          <Editor known={known} />
        </Provider>,
      ),
    )
    await act(async () => root.unmount())
  }
  await until(() => !state().isFetching)
  expect(await requests(PATH)).toHaveLength(2)
})
