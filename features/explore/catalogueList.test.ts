import { startApp, until } from '#/tests/realApp'
import { getBrandsActions } from './brands/brands'
import { getCategoriesActions } from './categories/categories'
import { getStoresActions } from './stores/stores'

test.each([
  // The home shows all aisles, so their short list is the whole one too.
  { name: 'categories', actions: getCategoriesActions, wholeAfterPreview: 2 },
  { name: 'brands', actions: getBrandsActions },
  { name: 'stores', actions: getStoresActions },
] as const)('$name come whole for their screen, and a few for the home', async row => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  await until(() => app.select(({ explore }) => explore.isFinished))
  const state = () => {
    const { brands, categories, stores } = app.store.getState()
    const { previewList, isFetching } = { brands, categories, stores }[row.name]
    const whole = { brands: brands.brands, categories: categories.categories, stores: stores.stores }
    const preview = { brands: [], categories: [], stores: [], ...previewList }
    return { whole: whole[row.name].length, preview: preview[row.name].length, isFetching }
  }
  const load = async (size?: number) => {
    app.store.dispatch(row.actions.request({ size }))
    expect(state().isFetching).toBe(true)
    await until(() => !state().isFetching)
  }
  await load()
  const { whole } = state()
  expect(whole).toBeGreaterThan(2)

  await load(2)
  const few = { whole: 'wholeAfterPreview' in row ? row.wholeAfterPreview : whole, preview: 2 }
  expect(state()).toMatchObject(few)
  await app.fault({ path: `/catalog/navigation/${row.name}`, json: { status: 'failed' } })
  await load()
  expect(state()).toMatchObject(few)
})
