import { startApp, until } from '#/tests/realApp'
import { taListsRequest, taListsSuccess } from './taLists'

test('the lists stay in order through a deletion and a failed load', async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const state = () => app.select(({ taLists }) => taLists)
  const all = () => state().taLists.map(({ id }) => id)
  const shown = () => state().previewList.taLists.map(({ id }) => id)
  const load = async () => {
    app.store.dispatch(taListsRequest({ isActive: true }))
    await until(() => !state().isFetching)
  }
  await load()
  const [first, second, ...others] = all()
  expect(others).not.toHaveLength(0)

  const taLists = state().taLists.map(list => ({ ...list, isActive: list.id !== second }))
  app.store.dispatch(taListsSuccess({ taLists }))
  expect(all()).toEqual([first, second, ...others])
  expect(shown()).toEqual([first, ...others])

  app.store.dispatch(taListsSuccess({ deletedId: first }))
  await app.fault({ path: '/catalog/navigation/taLists*', status: 500, json: { status: 'failed' } })
  await load()
  expect(all()).toEqual([second, ...others])
  expect(shown()).toEqual(others)
})
