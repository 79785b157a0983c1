import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'
import { holdUnwritten } from './unwritten'

/** The token pair lies in protected storage, whose keys allow no "@". */
const protectedKeys: Record<string, string> = {
  '@access_token': 'access_token',
  '@refresh_token': 'refresh_token',
}

const texts = holdUnwritten({
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
})

const INSTALLED = '@installed'

/**
 * Before the first look at a token of this install. Earlier versions kept the tokens unprotected: an update takes them
 * over and signs nobody out, unless the phone can store no protected value. A new install starts without any, though iOS
 * keeps protected values when the app is removed.
 */
const takeOverTokens = async () => {
  if (await texts.get(INSTALLED)) return
  for (const [key, protectedKey] of Object.entries(protectedKeys)) {
    const unprotected = await texts.get(key)
    const drop = () => SecureStore.deleteItemAsync(protectedKey)
    await (unprotected ? SecureStore.setItemAsync(protectedKey, unprotected).catch(drop) : drop())
  }
  await texts.set(INSTALLED, '+')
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
  if (!protectedKey) return texts.get(key)
  await ready()
  return SecureStore.getItemAsync(protectedKey)
}

const set = async (key: string, value: string): Promise<void> => {
  const protectedKey = protectedKeys[key]
  if (!protectedKey) return texts.set(key, value)
  await ready()
  await SecureStore.setItemAsync(protectedKey, value)
}

const removeOne = async (key: string): Promise<void> => {
  const protectedKey = protectedKeys[key]
  if (!protectedKey) return texts.remove(key)
  await ready()
  await SecureStore.deleteItemAsync(protectedKey)
}

const remove = async (...keys: string[]) => {
  for (const key of keys) await removeOne(key)
}

/** Short texts that the device keeps between starts. Of the writes, only those of tokens can fail. */
export const storage = { get, set, remove }
