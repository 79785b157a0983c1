import { startApp } from '#/tests/realApp'
import { apiClient } from './apiClient'
import { Endpoint, endpointSchema, findInSchema, queryOf } from './endpointSchema'

test('an endpoint resolves to its branch, its name, its id and its query', () => {
  const leaf = endpointSchema.catalog['navigation/taList']
  const withProducts = leaf.withId('12/products')
  const page = withProducts.withParams(
    queryOf({ size: 0, term: '', isActive: false, sort: 'name:asc,id:desc', brand: null, store: undefined }),
  )

  expect(findInSchema(page)).toBe(
    'catalog/navigation/taList/12/products?size=0&isActive=false&sort=name:asc,id:desc',
  )
  expect(findInSchema(page)).toBe('')
  expect(findInSchema(withProducts)).toBe('')
  expect(findInSchema(leaf)).toBe('catalog/navigation/taList')
  expect(findInSchema(new Endpoint())).toBe('')
})

test('the server reads what people typed', async () => {
  const app = startApp()
  await app.signIn('shopper@home.example')
  const query = { productId: 'salt & pepper #1', sort: 'name:asc,id:desc' }
  const lists = endpointSchema.profile['favorites/v2/list'].withParams(queryOf(query))
  await apiClient.call(lists)

  const [sent] = await app.requests('/profile/favorites/v2/list')
  expect(sent?.query).toEqual(query)
})
