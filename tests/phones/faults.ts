/** What the app has done since the last look that fails on a phone. */
export const faults = new Set<string>()
