import { AccessibilityInfo } from 'react-native'
import { startApp, until } from '#/tests/realApp'
import { ingredientsRequest } from './guideIngredients'

const SEARCH = '/catalog/search/ingredient'

test('a further page that fails leaves an empty guide, which loads its last search again', async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const guide = () => app.select(state => state.ingredientsV2)
  const all = { term: '', categoriesIds: [] }

  app.store.dispatch(ingredientsRequest({ ...all, isInitialFetching: true }))
  await until(() => guide().ingredients.length === 40)
  app.store.dispatch(ingredientsRequest({ ...all, isMoreFetching: true, page: 1 }))
  await until(() => guide().ingredients.length === 80)

  const told = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  await app.fault({ path: SEARCH, json: { status: 'failed' }, times: 1 })
  app.store.dispatch(ingredientsRequest({ ...all, isMoreFetching: true, page: 2 }))
  await until(() => guide().error)
  expect(guide()).toMatchObject({ ingredients: [], page: 0, isFinished: true, isMoreFetching: false })
  expect(told).toHaveBeenCalledWith('Something went wrong. Try refresh page')

  app.store.dispatch(ingredientsRequest({ ...all, isRefreshing: true }))
  await until(() => guide().ingredients.length === 40)
  expect(guide()).toMatchObject({ page: 0, isFinished: false, error: null })
  expect((await app.requests(SEARCH)).map(({ json }) => (json as { from: number }).from)).toEqual([
    0, 40, 80, 0,
  ])
})
