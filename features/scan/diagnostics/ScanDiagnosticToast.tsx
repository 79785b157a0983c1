import type { ScanDiagnostic } from './buildScanDiagnostic'

interface Props {
  diagnostic: ScanDiagnostic
  onClose: () => void
}

/** Shows staff what became of the latest read. */
export function ScanDiagnosticToast(_props: Props) {
  return null
}
