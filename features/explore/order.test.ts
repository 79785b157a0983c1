import { startApp, until } from '#/tests/realApp'
import { promotionsRequest, setPromotionsPriority } from './promotions/promotions'
import { setSellableProductsPriority } from './sellable/sellableProducts'

test.each([
  ['admin@work.example', 'admin'],
  ['promoted@work.example', 'promoteddataentry'],
])('%s saves the order of offers and products at the address for the role', async (email, role) => {
  const app = startApp()
  await app.signIn(email)
  await until(() => app.select(({ explore }) => explore.isFinished))
  app.store.dispatch(promotionsRequest({ all: true }))
  await until(() => !app.select(({ promotions }) => promotions.isFetching))
  const offers = () => app.select(({ promotions }) => promotions.promotions.map(({ id }) => id))
  const products = () => app.select(({ sellableProducts }) => sellableProducts.products.map(({ id }) => id))
  const turned = { offers: offers().reverse(), products: products().reverse() }
  expect(turned.offers.length).toBeGreaterThan(1)

  const saved = (name: string) => app.requests(`/${role}/${name}/priority`)
  app.store.dispatch(setPromotionsPriority({ ids: turned.offers }))
  app.store.dispatch(setSellableProductsPriority({ ids: turned.products }))
  expect({ offers: offers(), products: products() }).toEqual(turned)
  await until(async () => (await saved('promotion')).length + (await saved('product/sellable')).length === 2)
  expect({ offers: offers(), products: products() }).toEqual(turned)

  // After a failed save, the offers stay as they were dropped until the next load.
  await app.fault({ path: `/${role}/promotion/priority`, json: { status: 'failed' } })
  app.store.dispatch(setPromotionsPriority({ ids: turned.offers.toReversed() }))
  await until(async () => (await saved('promotion')).length === 2)
  expect(offers()).toEqual(turned.offers.toReversed())
  app.store.dispatch(promotionsRequest({ all: true }))
  await until(() => offers()[0] === turned.offers[0])
})
