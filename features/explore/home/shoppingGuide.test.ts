import { startApp, until } from '#/tests/realApp'
import { exploreScreenRequest } from './shoppingGuide'

const guide = {
  status: 'success',
  taLists: [{ id: 1, name: 'Breakfast', isActive: true }],
  categorizedTaLists: [{ id: 2, name: 'Corner shop', isActive: true }],
  stores: [{ id: '3', name: 'Greengrocer' }],
  categories: [{ id: 4, name: 'Bakery', childCategories: [{ id: 5, name: 'Bread' }] }],
  spotlightBrand: { brand: { id: 6, name: 'Oats & Co' }, isSpotlightEnabled: true },
  products: [{ id: 7, name: 'Salt' }],
  brands: [{ id: 6, name: 'Oats & Co' }],
}

const start = async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const home = () =>
    app.select(state => ({
      taLists: state.taLists.previewList.taLists,
      categorizedTaLists: state.categorizedTaLists.previewList.categorizedTaLists,
      stores: state.stores.previewList.stores,
      categories: state.categories.categories,
      spotlightBrand: state.spotlightBrand.brand.name,
      products: state.sellableProducts.products,
      brands: state.brands.previewList.brands,
    }))
  const load = async (json: object) => {
    await app.fault({ path: '/catalog/navigation/shoppingGuide', json })
    app.store.dispatch(exploreScreenRequest())
    await until(() => app.select(({ explore }) => explore.isFinished))
  }
  return { ...app, home, load }
}

test('one answer fills the home, and a refused one leaves it as it was', async () => {
  const app = await start()
  await app.load(guide)
  const { status: _status, ...contents } = guide
  const filled = { ...contents, spotlightBrand: 'Oats & Co' }
  expect(app.home()).toEqual(filled)

  const refusal = { status: 'failed', messages: ['Closed'] }
  await app.load(refusal)
  expect(app.home()).toEqual(filled)
  expect(app.select(({ explore }) => explore.error)).toEqual(refusal)
})

test('what the answer lacks is empty, not missing', async () => {
  const app = await start()
  await app.load(guide)
  await app.load({ status: 'success', products: [], taLists: null, spotlightBrand: { brand: null } })

  const empty = Object.fromEntries(Object.keys(app.home()).map(part => [part, []]))
  expect(app.home()).toEqual({ ...empty, spotlightBrand: '' })
})
