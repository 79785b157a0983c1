import { UnbuiltScreen } from '#/app/navigation/UnbuiltScreen'

/** The products that somebody has scanned. */
export function ScanHistoryScreen() {
  return <UnbuiltScreen />
}
