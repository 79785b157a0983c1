/** A page cannot close itself, so the app restarts. */
export const exitApp = (): void => globalThis.location.assign('/')
