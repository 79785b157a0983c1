import { randomUUID } from 'expo-crypto'
import { storage } from './storage'

/** A random id that stays the same for as long as the app's storage lasts. */
export const storedId = async (key: string): Promise<string> => {
  const known = await storage.get(key)
  if (known) return known
  const id = randomUUID()
  await storage.set(key, id)
  return id
}
