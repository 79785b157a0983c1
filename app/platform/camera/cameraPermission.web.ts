import type { PermissionStatus } from './cameraPermission'

export type { PermissionStatus } from './cameraPermission'

/** Some browsers do not remember a permission that holds for this visit only. */
let wasGranted = false

const hasCamera = async () => {
  const devices = await navigator.mediaDevices?.enumerateDevices()
  return devices?.some(({ kind }) => kind === 'videoinput') ?? false
}

const storedAnswer = async (): Promise<PermissionState> => {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state
  } catch {
    // Older browsers do not know of this permission.
    return 'prompt'
  }
}

export const checkCameraPermission = async (): Promise<PermissionStatus> => {
  if (!(await hasCamera())) return 'unavailable'
  const answer = await storedAnswer()
  if (answer === 'denied') return 'blocked'
  return answer === 'granted' || wasGranted ? 'granted' : 'denied'
}

export const requestCameraPermission = async (): Promise<PermissionStatus> => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
    for (const track of stream.getTracks()) track.stop()
    wasGranted = true
    return 'granted'
  } catch {
    return checkCameraPermission()
  }
}
