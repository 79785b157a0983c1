/** What the first start of an install makes of the tokens that it finds on the device. */
const start = async (unprotected: [string, string][], protectedToken: string) => {
  jest.resetModules()
  const AsyncStorage = require('@react-native-async-storage/async-storage')
  const { setItemAsync } = require('expo-secure-store')
  const { storage } = require('#/app/platform/device/storage')
  await AsyncStorage.multiSet(unprotected)
  await setItemAsync('access_token', protectedToken)
  const token = await storage.get('@access_token')
  return { token, left: await AsyncStorage.getAllKeys() }
}

test('an update takes over tokens that lay unprotected, and a new install takes over none', async () => {
  const unprotected: [string, string][] = [
    ['@access_token', 'current'],
    ['@refresh_token', 'next'],
  ]
  expect(await start(unprotected, 'old')).toEqual({ token: 'current', left: ['@installed'] })
  expect(await start([], 'old')).toEqual({ token: null, left: ['@installed'] })
})
