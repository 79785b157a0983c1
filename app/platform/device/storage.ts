import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'

/** The token pair lies in protected storage, whose keys allow no "@". */
const protectedKeys: Record<string, string> = {
  '@access_token': 'access_token',
  '@refresh_token': 'refresh_token',
}

const INSTALLED = '@installed'

/**
 * Before the first look at a token of this install. Earlier versions kept the tokens unprotected: an update takes them
 * over and signs nobody out. A new install starts without any, though iOS keeps protected values when the app is removed.
 */
const takeOverTokens = async () => {
  if (await AsyncStorage.getItem(INSTALLED)) return
  for (const [key, protectedKey] of Object.entries(protectedKeys)) {
    const unprotected = await AsyncStorage.getItem(key)
    if (unprotected) await SecureStore.setItemAsync(protectedKey, unprotected)
    else await SecureStore.deleteItemAsync(protectedKey)
  }
  await AsyncStorage.setItem(INSTALLED, '+')
}

/** Only once they are taken over. A start that was cut short, or a failed removal, is made up for at the next one. */
const removeUnprotected = () => {
  AsyncStorage.multiRemove(Object.keys(protectedKeys)).catch(() => undefined)
}

let install: Promise<void> | undefined
const ready = () => {
  install ??= takeOverTokens().then(removeUnprotected, error => {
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
