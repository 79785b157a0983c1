import { Camera } from 'expo-camera'

export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited'

type Answer = Awaited<ReturnType<typeof Camera.getCameraPermissionsAsync>>

const statusOf = ({ granted, canAskAgain }: Answer): PermissionStatus => {
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

/** The status, without asking the user. "denied" can still be asked for, "blocked" only in the settings. */
export const checkCameraPermission = async () => statusOf(await Camera.getCameraPermissionsAsync())

/** Asks the user where that is still possible. */
export const requestCameraPermission = async () => statusOf(await Camera.requestCameraPermissionsAsync())
