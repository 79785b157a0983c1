import { getStringAsync, setStringAsync } from 'expo-clipboard'

/** The empty text clears the clipboard. */
export const copyText = async (text: string): Promise<void> => {
  await setStringAsync(text)
}

export const readCopiedText = (): Promise<string> => getStringAsync()
