import { requestForegroundPermissionsAsync } from 'expo-location'

export const askForPosition = async (): Promise<boolean> =>
  (await requestForegroundPermissionsAsync()).granted
