const FRESH_FOR = 115_000
const LOOK_EVERY = 100
const GIVE_UP_AFTER = 2000

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

/**
 * Waits for a token that is young enough for the server, and asks for a new one if need be. `createdAt` holds
 * the time at which the token was made (0: none yet). Null means that no fresh token came in time.
 */
export const waitForValidRecaptchaToken = async (
  createdAt: { readonly current: number | null },
  refresh: () => void,
): Promise<'success' | null> => {
  const start = Date.now()
  const isFresh = () => Date.now() < (createdAt.current ?? 0) + FRESH_FOR
  if (isFresh()) return 'success'
  refresh()
  while (Date.now() - start <= GIVE_UP_AFTER) {
    await wait(LOOK_EVERY)
    if (isFresh()) return 'success'
  }
  return null
}
