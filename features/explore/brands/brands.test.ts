import { nextPageRequest } from '#/app/store/pagedList'
import { startApp, until } from '#/tests/realApp'
import { getBrandProductsActions } from './brands'
import { getRelatedProducts, getSpotlightBrandActions } from './spotlightBrand'

const start = async () => {
  const app = startApp()
  await app.signIn('promoted@work.example')
  await until(() => app.select(({ explore }) => explore.isFinished))
  return app
}

test('a brand has its products', async () => {
  const app = await start()
  const id = app.select(({ brands }) => brands.previewList.brands[0]?.id) ?? ''
  app.store.dispatch(getBrandProductsActions.request({ id, size: 3 }))
  await until(() => !app.select(({ brands }) => brands.isFetching))
  expect(app.select(({ brands }) => brands.activeBrand.products)).toHaveLength(3)
})

test('the products of the deal come page by page, and a new deal starts them afresh', async () => {
  const app = await start()
  const deal = () => app.select(({ spotlightBrand }) => spotlightBrand)
  app.store.dispatch(getRelatedProducts.request({ isInitialFetching: true }))
  await until(() => !deal().isInitialFetching)
  for (let next = nextPageRequest(deal()); next; next = nextPageRequest(deal())) {
    app.store.dispatch(getRelatedProducts.request(next))
    await until(() => !deal().isMoreFetching)
  }
  expect(deal()).toMatchObject({ relatedProducts: { length: 36 }, totalRelatedProducts: 36 })

  app.store.dispatch(getSpotlightBrandActions.request({ showRelatedBrands: true }))
  await until(() => !deal().isFetching)
  expect(deal()).toMatchObject({ relatedProducts: [], arrivedPage: -1, isSpotlightEnabled: true })
  expect(deal().relatedBrands).not.toHaveLength(0)
})
