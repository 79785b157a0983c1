import { Linking } from 'react-native'

/** Opens this app's page in the system settings, where people grant permissions. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings()
