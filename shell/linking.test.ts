import { findFocusedRoute } from '@react-navigation/native'
import { deobfuscateId, obfuscateId } from '#/app/sharedLinkId'
import { LINKING_CONFIG } from './linking'

const open = (path: string) => {
  const { getStateFromPath, config } = LINKING_CONFIG
  const state = getStateFromPath?.(path, config as never)
  return state && findFocusedRoute(state)
}

test.each(['12345', '123456', '12345678'])('the id %s survives a shared link', id => {
  expect(obfuscateId(id)).not.toContain(id)
  expect(deobfuscateId(obfuscateId(id))).toBe(id)
})

test('an id too short to be read back is refused', () => {
  expect(() => deobfuscateId(obfuscateId('1234'))).toThrow('Invalid ID: incorrect format')
})

test('links open the product and the list that they name', () => {
  expect(open(`/product/${obfuscateId('123456')}`)).toMatchObject({
    name: 'ProductDetails',
    params: { id: '123456' },
  })
  expect(open(`/list/1/${obfuscateId('654321')}/${encodeURIComponent('100% & Tea')}`)).toMatchObject({
    name: 'FavoritesDetails',
    params: { id: '654321', isShared: 1, name: '100% & Tea' },
  })
})

test.each([
  ['an id that leads to another endpoint', `/product/${obfuscateId('1/../../x')}`],
  ["an id that can't be read", '/product/123'],
  ['a broken name', `/list/1/${obfuscateId('654321')}/%E0%A4%A`],
  ['an unknown page', '/elsewhere'],
])('a link with %s opens nothing', (_what, path) => {
  expect(open(path)).toBeUndefined()
})
