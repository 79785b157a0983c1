import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location'
import { askForPosition } from './locationPermission'

export interface Position {
  latitude: number
  longitude: number
}

const TIMEOUT_MS = 15_000
const OLDEST_MS = 10_000

/** The phone's rough position. Asks for the permission, and rejects when it is refused or takes too long. */
export const currentPosition = async (): Promise<Position> => {
  if (!(await askForPosition())) throw new Error('The position is not to be known')
  const tooLate = new Promise<never>((_resolve, reject) => {
    setTimeout(() => reject(new Error('The position takes too long')), TIMEOUT_MS)
  })
  const findOut = async () =>
    (await getLastKnownPositionAsync({ maxAge: OLDEST_MS })) ??
    (await getCurrentPositionAsync({ accuracy: Accuracy.Low, mayShowUserSettingsDialog: false }))
  const { coords } = await Promise.race([findOut(), tooLate])
  return coords
}
