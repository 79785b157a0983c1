/** The header's "Clear". */
export function RemoveScanHistory() {
  return null
}
