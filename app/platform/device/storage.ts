import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'

/** The token pair lies in protected storage, whose keys allow no "@". */
const protectedKeys: Record<string, string> = {
  '@access_token': 'access_token',
  '@refresh_token': 'refresh_token',
}

const INSTALLED = '@installed'

/** iOS keeps protected values when the app is removed: a new install starts without them. */
const dropTokensOfOldInstall = async () => {
  if (await AsyncStorage.getItem(INSTALLED)) return
  await Promise.all(Object.values(protectedKeys).map(key => SecureStore.deleteItemAsync(key)))
  await AsyncStorage.setItem(INSTALLED, '+')
}

let install: Promise<void> | undefined
const ready = () => {
  install ??= dropTokensOfOldInstall().catch(error => {
    install = undefined
    throw error
  })
  return install
}

const get = async (key: string): Promise<string | null> => {
  const protectedKey = protectedKeys[key]
  if (!protectedKey) return AsyncStorage.getItem(key)
  await ready()
  return SecureStore.getItemAsync(protectedKey)
}

const set = async (key: string, value: string): Promise<void> => {
  const protectedKey = protectedKeys[key]
  if (!protectedKey) return AsyncStorage.setItem(key, value)
  await ready()
  await SecureStore.setItemAsync(protectedKey, value)
}

const removeOne = async (key: string): Promise<void> => {
  const protectedKey = protectedKeys[key]
  if (!protectedKey) return AsyncStorage.removeItem(key)
  await ready()
  await SecureStore.deleteItemAsync(protectedKey)
}

const remove = async (...keys: string[]) => {
  for (const key of keys) await removeOne(key)
}

/** Short texts that the device keeps between starts. */
export const storage = { get, set, remove }
