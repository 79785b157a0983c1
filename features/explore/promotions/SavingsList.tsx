/** The partners' current offers. */
export function SavingsList() {
  return null
}
