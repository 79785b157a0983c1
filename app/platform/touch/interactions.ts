const LONGEST_WAIT_MS = 500

/** Resolves once running animations leave time, such as the change to another screen. */
export const interactionsDone = () =>
  new Promise<void>(resolve => {
    // No Safari tells when it is idle.
    if (typeof requestIdleCallback === 'undefined') setTimeout(resolve)
    else requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT_MS })
  })
