declare global {
  /** Replaces the store's review prompt, which browsers lack: it gives people's answer. */
  var dudovadizivadReviewPrompt: (() => Promise<boolean>) | undefined
}

export const isReviewAvailable = async (): Promise<boolean> => Boolean(globalThis.dudovadizivadReviewPrompt)

export const requestReview = async (): Promise<boolean> =>
  (await globalThis.dudovadizivadReviewPrompt?.()) ?? false
