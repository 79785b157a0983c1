import { startApp, until } from '#/tests/realApp'
import { categoriesForSubmitPhotosRequest } from './categoriesForSubmitPhotos'

test('the categories of before can still be chosen when the server fails', async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const state = () => app.select(({ categoriesForSubmitPhotos }) => categoriesForSubmitPhotos)
  const path = '/catalog/navigation/getCategoriesForSubmit'
  const load = async () => {
    app.store.dispatch(categoriesForSubmitPhotosRequest())
    expect(state().isFetching).toBe(true)
    await until(() => !state().isFetching)
  }

  await load()
  const categories = state().categoriesForSubmitPhotos
  expect(categories).toContainEqual(expect.objectContaining({ id: '100088', name: 'Food & Drink' }))
  await app.fault({ path, json: { status: 'failed' } })
  await load()
  expect(state().categoriesForSubmitPhotos).toEqual(categories)
})
