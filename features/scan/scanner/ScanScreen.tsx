import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The camera that reads barcodes. */
export function ScanScreen() {
  return <UnbuiltScreen />
}
