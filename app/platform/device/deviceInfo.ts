import { brand, modelName } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'
import { settings } from '#/app/platform/settings'

/** Details of the device, for analytics events. */
export const deviceModel = modelName ?? 'unknown'
export const deviceBrand = brand ?? 'unknown'
export const platformName = Platform.OS === 'ios' ? 'ios' : 'android'
export const appVersion = settings.APP_VERSION

/** Two letters of the country that the device is set to. */
export const deviceRegion = () => getLocales()[0]?.regionCode ?? undefined
