import { PermissionsAndroid, Platform } from 'react-native'

/** Older versions let every app send messages. */
const FIRST_ASKING_VERSION = 33

export const askPushPermission = async (): Promise<boolean> => {
  if (Number(Platform.Version) < FIRST_ASKING_VERSION) return true
  const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS')
  return answer === 'granted'
}
