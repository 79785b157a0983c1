import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'

export const lockToPortrait = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP)
/** The screen turns with the phone, as far as its owner lets it. */
export const allowTurning = (): Promise<void> => unlockAsync()
