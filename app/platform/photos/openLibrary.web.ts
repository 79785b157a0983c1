import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker'

/** How long a browser may take to hand over a chosen file, in milliseconds. */
const HANDOVER = 3000

/**
 * Older browsers don't tell that their file window was closed without a choice. The page gets no presses while that is
 * open, so the next one tells it.
 */
export const openLibrary: typeof launchImageLibraryAsync = options => {
  const listening = new AbortController()
  const closed = new Promise<ImagePickerResult>(resolve => {
    const look = () => {
      // The second press of a double click comes before the window, which then takes the focus.
      if (document.hasFocus()) resolve({ canceled: true, assets: null })
    }
    const wait = () => setTimeout(look, HANDOVER)
    window.addEventListener('pointerdown', wait, { signal: listening.signal })
  })
  return Promise.race([launchImageLibraryAsync(options), closed]).finally(() => listening.abort())
}
