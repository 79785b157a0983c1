/** What the first start of an install makes of the tokens that it finds on the device. */
const start = async (unprotected: [string, string][], protectedToken: string, canProtect = true) => {
  jest.resetModules()
  const AsyncStorage = require('@react-native-async-storage/async-storage')
  const SecureStore = require('expo-secure-store')
  const { storage } = require('#/app/platform/device/storage')
  await AsyncStorage.multiSet(unprotected)
  await SecureStore.setItemAsync('access_token', protectedToken)
  if (!canProtect) jest.spyOn(SecureStore, 'setItemAsync').mockRejectedValue(new Error('No key'))
  const token = await storage.get('@access_token')
  return { token, left: await AsyncStorage.getAllKeys() }
}

const FULL = new Error('database or disk is full')

test('what a full phone cannot keep holds until the app ends', async () => {
  jest.resetModules()
  const AsyncStorage = require('@react-native-async-storage/async-storage')
  const { storage } = require('#/app/platform/device/storage')
  await storage.set('@login_type', 'email')
  for (const write of ['setItem', 'removeItem']) AsyncStorage[write].mockRejectedValueOnce(FULL)
  await storage.set('@user_exists', '+')
  await storage.remove('@login_type')
  expect(await Promise.all(['@user_exists', '@login_type'].map(storage.get))).toEqual(['+', null])
})

test('an update takes over tokens that lay unprotected if it can, and a new install takes over none', async () => {
  const unprotected: [string, string][] = [
    ['@access_token', 'current'],
    ['@refresh_token', 'next'],
  ]
  expect(await start(unprotected, 'old')).toEqual({ token: 'current', left: ['@installed'] })
  expect(await start(unprotected, 'old', false)).toEqual({ token: null, left: ['@installed'] })
  expect(await start([], 'old')).toEqual({ token: null, left: ['@installed'] })
})
