/**
 * Reports leave the device, and a refused reply may carry a token or a password. So for anything that is not
 * an error, only the names of its fields are reported.
 */
export const toReportedError = (thrown: unknown): Error => {
  if (thrown instanceof Error) return thrown
  const fields = typeof thrown === 'object' && thrown ? Object.keys(thrown).join(', ') : ''
  return new Error(`Thrown: ${typeof thrown}${fields && ` with ${fields}`}`)
}
