import { getStringAsync, setStringAsync } from 'expo-clipboard'
import { Platform } from 'react-native'

/** The empty text clears the clipboard. */
export const copyText = async (text: string): Promise<void> => {
  await setStringAsync(text)
}

/**
 * Reads the clipboard without a request to paste. Fails in browsers that know no permission for this: they would open a
 * button over the page, which takes the keys.
 */
export const readCopiedText = async (): Promise<string> => {
  if (Platform.OS === 'web') await navigator.permissions.query({ name: 'clipboard-read' as PermissionName })
  return getStringAsync()
}
