import { pushRoute } from './pushRoute'

test.each([
  [
    { screen: 'App.Explore.ProductDetails', entityId: '123' },
    ['App', { screen: 'Explore', params: { screen: 'ProductDetails', params: { id: '123' } } }],
  ],
  [{ screen: 'App.Explore' }, ['App', { screen: 'Explore' }]],
  [{ screen: 'App', entityId: '7' }, ['App', { id: '7' }]],
  [{ screen: 'App' }, ['App', undefined]],
  [
    { screen: 'App..ProductDetails', entityId: '5' },
    ['App', { screen: 'ExploreHome', params: { screen: 'ProductDetails', params: { id: '5' } } }],
  ],
  [{ screen: 'App.Explore.ProductDetails', entityId: '../admin' }, undefined],
  [{ entityId: '123' }, undefined],
])('%j leads to %j', (data, expected) => {
  const target = pushRoute(data)
  if (!expected) expect(target).toBeUndefined()
  else {
    expect(target?.route).toBe(expected[0])
    if (expected[1]) expect(target?.params).toMatchObject(expected[1] as object)
    else expect(target?.params).toBeUndefined()
  }
})
