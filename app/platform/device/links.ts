import { Linking, Platform } from 'react-native'

const WEB_LINK = /^https?:\/\//i
const OPENED_LINK = /^(https?:\/\/|mailto:|tel:|itms-apps:|market:)/i

/** Links also come from data and may be anything: only web pages may be shown inside the app. */
export const isWebLink = (url: string): boolean => WEB_LINK.test(url)

/** Whether the device has an app for the link. */
export const canOpenLink = async (url: string): Promise<boolean> =>
  OPENED_LINK.test(url) && (await Linking.canOpenURL(url))

/** Leaves the app for a web page, mail, a call or the store. Fails with any other link. */
export const openLink = async (url: string): Promise<void> => {
  if (!OPENED_LINK.test(url)) throw new Error('This link cannot be opened.')
  // In browsers, a mail that begins in a tab of its own leaves people there, with nothing on it.
  if (Platform.OS === 'web' && !isWebLink(url)) window.open(url, '_self')
  else await Linking.openURL(url)
}

/** Leaves the app for a web page named in data. Any other link is ignored, and so is a failure. */
export const openWebLink = async (link = ''): Promise<void> => {
  if (isWebLink(link)) await Linking.openURL(link).catch(() => undefined)
}
