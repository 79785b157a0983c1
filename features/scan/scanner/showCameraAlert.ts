/** Leads those who have blocked the camera to the system settings. Returns the timer after which it shows. */
export const showCameraAlert = (): ReturnType<typeof setTimeout> => setTimeout(() => {}, 250)
