/** Asks the question of the week. */
export function Polls() {
  return null
}
