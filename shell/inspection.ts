const secrets = new Set(['access_token', 'refresh_token', 'password', 'data', 'token', 'Authorization'])

/** Masks passwords and tokens, wherever they lie in a record. */
const mask = <Value>(value: Value): Value => {
  if (Array.isArray(value)) return value.map(mask) as Value
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype)
    return value
  const entries = Object.entries(value)
  return Object.fromEntries(
    entries.map(([name, held]) => [name, secrets.has(name) && held ? '•••' : mask(held)]),
  ) as Value
}

/** What the developer tools of a debug build may see of the store. */
export const inspection = { actionSanitizer: mask, stateSanitizer: mask }
