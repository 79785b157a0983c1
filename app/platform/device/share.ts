import { Platform, Share } from 'react-native'

export interface SharedText {
  message?: string
  url?: string
  title?: string
}

/** Opens the system's share panel. Leaving it without sharing is no failure. */
export const shareText = async ({ message, url, title }: SharedText): Promise<void> => {
  // Android shares one text only, so that the link has to be part of it. iOS would share an empty text too.
  const text = Platform.OS === 'android' ? [message, url].filter(Boolean).join('\n') : message
  await Share.share(url ? { message: text, url, title } : { message: text ?? '', title }, {
    dialogTitle: title,
  })
}
