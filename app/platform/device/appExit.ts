import { reloadAppAsync } from 'expo'
import { BackHandler, Platform } from 'react-native'

/** Quits the app. iOS lets no app quit: there it restarts at once. */
export const exitApp = (): void => {
  if (Platform.OS === 'android') BackHandler.exitApp()
  else reloadAppAsync()
}
