import { showAlert } from '#/app/platform/alert'
import { storage } from '#/app/platform/storage'

/** When somebody last had the server take over the changed ingredients from this device, as a date in words. */
const SYNC_START = '@ingredientsSync'
const SYNC_MINUTES = 120

/** From now on no further such work can be started from this device for a while. */
export const rememberSync = () => storage.set(SYNC_START, new Date().toString())

/** Until the next one. None while no such work is under way. */
export const minutesLeft = async () => {
  const start = await storage.get(SYNC_START)
  const minutesAgo = (Date.now() - Date.parse(start ?? '')) / 60_000
  return minutesAgo < SYNC_MINUTES ? SYNC_MINUTES - Math.floor(minutesAgo) : undefined
}

/**
 * Whether a product may be written now. While the server takes over changed ingredients, a save may get lost: then
 * people are asked, and the answer comes with theirs.
 */
export const mayWrite = async () => {
  const minutes = await minutesLeft()
  if (minutes === undefined) return true
  return new Promise<boolean>(answer =>
    showAlert(
      'The updates may not be applied',
      `Syncing of ingredients is currently in progress (${minutes} minutes left) The update you are trying to save may or may not be applied to this product.`,
      [
        { text: 'Try to update anyway', onPress: () => answer(true) },
        { text: 'Ok', isPreferred: true, onPress: () => answer(false) },
      ],
    ),
  )
}
