import { createNavigationContainerRef } from '@react-navigation/native'

/** The container's own handle, for code that runs outside any screen. */
export const navigationHandle = createNavigationContainerRef()

export const getNavigation = () => (navigationHandle.isReady() ? navigationHandle : undefined)

/** Screens draw their own header. */
export const noHeaderNavigationOption = { headerShown: false } as const
/** For a screen that people can leave only by the app's own controls. */
export const noBackOption = { gestureEnabled: false } as const
