import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'
import { storedId } from './storedId'

/** The id by which the server knows a guest. iOS has none to give until the phone was unlocked once. */
export const getDeviceId = async (): Promise<string> =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? storedId('@device_uuid'))
