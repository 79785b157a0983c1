import { startApp, until } from '#/tests/realApp'
import { getSearchAggregationActions, type SearchRequest } from './searchAggregation'

const SEARCH = '/catalog/search'
const ALLERGENS = '/catalog/navigation/allergens'

const start = async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const state = () => app.select(({ searchAggregation }) => searchAggregation)
  const request = (details: Partial<SearchRequest>) =>
    app.store.dispatch(
      getSearchAggregationActions.request({ term: 'Milk', approvalStatuses: [], ...details }),
    )
  const search = async (details: Partial<SearchRequest>) => {
    request(details)
    expect(state().isFetching).toBe(true)
    await until(() => !state().isFetching)
  }
  return { ...app, state, request, search }
}

test('a search brings products and facets, and the allergens stay for those that follow', async () => {
  const app = await start()
  await app.fault({ path: ALLERGENS, status: 500, times: 1 })
  await app.search({ isQueryAllergens: true })
  expect(app.state()).toMatchObject({ latestSearchValue: 'Milk', products: { length: 100 }, allergens: [] })
  expect(app.state().aggregations?.map(({ type }) => type)).toEqual(['Brand', 'Category', 'Ingredient'])

  await app.search({ isQueryAllergens: true })
  const { allergens } = app.state()
  expect(allergens[0]).toMatchObject({ displayName: 'Milk', relatedIngredients: { 0: { id: '500039' } } })

  const aggregations = { brandNames: ['Oakenby'], allergenIngredientsIds: [500_001] }
  const approvalStatuses = ['not_approved', 'almost_approved'] as const
  await app.search({ approvalStatuses: [...approvalStatuses], aggregations, withAggregations: true })
  expect(app.state()).toMatchObject({ latestWithFilters: true, latestStatuses: approvalStatuses, allergens })
  expect(new Set(app.state().products.map(({ brandName }) => brandName))).toEqual(new Set(['Oakenby']))
  expect((await app.requests(SEARCH)).at(-1)?.json).toEqual({
    type: 'productsWithAggregations',
    term: 'milk',
    size: 100,
    enableAlmostApproved: true,
    approvalStatuses,
    ...aggregations,
  })
  expect(await app.requests(ALLERGENS)).toMatchObject([{ query: { size: '50' } }, {}])
})

test('a failed search leaves what was found, until another one succeeds', async () => {
  const app = await start()
  await app.search({})
  const { products, aggregations, latestSearchValue } = app.state()
  await app.fault({ path: SEARCH, json: { status: 'failed' }, times: 1 })
  await app.search({ term: 'Bread', isQueryAllergens: true })
  const kept = { products, aggregations, latestSearchValue }
  expect(app.state()).toMatchObject({ ...kept, term: 'Bread', error: { status: 'failed' } })
  await app.search({ term: 'Bread' })
  expect(app.state()).toMatchObject({ latestSearchValue: 'Bread', error: {} })
})

test('of two searches under way the later one counts', async () => {
  const app = await start()
  await app.search({})
  await app.fault({ path: SEARCH, delayMs: 200, times: 1 })
  app.request({ term: 'Bread' })
  await until(async () => (await app.requests(SEARCH)).length === 2)
  await app.search({})
  await new Promise(resolve => setTimeout(resolve, 300))
  expect(app.state()).toMatchObject({ term: 'Milk', latestSearchValue: 'Milk', isFetching: false })
})
