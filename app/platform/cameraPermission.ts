export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited'

/** What is known without a question to the user. "denied" can still be asked for, "blocked" only in the settings. */
export const checkCameraPermission = async (): Promise<PermissionStatus> => 'granted'

/** Asks the user where that is still possible. */
export const requestCameraPermission = async (): Promise<PermissionStatus> => 'granted'
