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

  app.store.dispatch(setPromotionsPriority({ ids: turned.offers }))
  app.store.dispatch(setSellableProductsPriority({ ids: turned.products }))
  await until(() => offers()[0] === turned.offers[0] && products()[0] === turned.products[0])
  expect({ offers: offers(), products: products() }).toEqual(turned)
  expect(await app.requests(`/${role}/promotion/priority`)).toHaveLength(1)

  await app.fault({ path: `/${role}/promotion/priority`, json: { status: 'failed' } })
  app.store.dispatch(setPromotionsPriority({ ids: [] }))
  await until(async () => (await app.requests(`/${role}/promotion/priority`)).length === 2)
  expect(offers()).toEqual(turned.offers)
})
