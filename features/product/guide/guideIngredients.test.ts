import { AccessibilityInfo } from 'react-native'
import { nextPageRequest } from '#/app/store/pagedList'
import { startApp, until } from '#/tests/realApp'
import { ingredientsRequest } from './guideIngredients'

const SEARCH = '/catalog/search/ingredient'

test('a further page that fails leaves the entries, and can be asked for again', async () => {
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
  expect(guide().ingredients).toHaveLength(80)
  expect(told).toHaveBeenCalledWith('Something went wrong. Try refresh page')

  const next = nextPageRequest(guide())
  expect(next).toEqual({ isMoreFetching: true, page: 2 })
  app.store.dispatch(ingredientsRequest({ ...all, ...next }))
  await until(() => guide().ingredients.length > 80)
  expect(guide().error).toBeNull()
})
