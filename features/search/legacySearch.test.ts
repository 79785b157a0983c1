import { startApp, until } from '#/tests/realApp'
import { cancelSearch, changeActiveSearchCategory, getSearchByTextActions } from './legacySearch'

test('a text is searched in the chosen category, and a cancelled search brings nothing more', async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const state = () => app.select(({ search }) => search)
  const search = async (searchText: string, category?: string) => {
    app.store.dispatch(getSearchByTextActions.request({ searchText, category }))
    await until(() => !state().isFetching)
  }
  await search('Rye')
  expect(state().latestSearchValue).toBe('Rye')
  expect(state().result[0]).toMatchObject({ name: 'Seeded Rye' })

  app.store.dispatch(changeActiveSearchCategory('tags'))
  await search('Rye')
  await search('Rye', 'store')
  expect(state()).toMatchObject({ latestSearchValue: 'Rye', error: { status: 'failed' } })
  const sent = (await app.requests('/catalog/search')).map(({ json }) => json)
  expect(sent).toEqual(['productWithBrand', 'tag', 'store'].map(type => ({ type, term: 'Rye', size: 100 })))

  app.store.dispatch(getSearchByTextActions.request({ searchText: 'Honey' }))
  app.store.dispatch(cancelSearch())
  app.store.dispatch(getSearchByTextActions.success({ results: [{}], searchedValue: 'Honey' }))
  expect(state()).toMatchObject({ activeSearchCategory: 'tags', isCanceled: true, result: [] })
  app.store.dispatch(cancelSearch(true))
  expect(state().activeSearchCategory).toBe('product')
})
