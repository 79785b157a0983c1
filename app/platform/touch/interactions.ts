const LONGEST_WAIT_MS = 500

/** Resolves once running animations leave time, such as the change to another screen. */
export const interactionsDone = () =>
  new Promise<void>(resolve => {
    requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT_MS })
  })
