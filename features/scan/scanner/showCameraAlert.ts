import { showAlert } from '#/app/platform/alert'
import { openSystemSettings } from '#/app/platform/systemSettings'

const openSettings = async () => {
  // Waits until the alert is gone, or people would find it again when they return from the settings.
  await new Promise(resolve => setTimeout(resolve, 150))
  try {
    await openSystemSettings()
  } catch {
    showAlert(
      'Unable to open app settings',
      'Something went wrong while trying to open your device settings. Please open them manually and enable camera access.',
      [{ text: 'OK' }],
    )
  }
}

/** Leads people who have blocked the camera to the system settings. Returns the timer of the alert. */
export const showCameraAlert = (): ReturnType<typeof setTimeout> =>
  setTimeout(
    () =>
      showAlert(
        'Camera permission not granted',
        'We cannot request this permission directly anymore because it was blocked in your settings. Please enable camera access in your device settings.',
        [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Open Settings', onPress: openSettings },
        ],
      ),
    250,
  )
