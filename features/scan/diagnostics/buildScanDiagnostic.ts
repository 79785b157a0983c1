/** What became of a read, and in which state the scanner was. */
export interface ScanDiagnostic {
  code: string
  format: string
  /** Counts the records of one scanner, from 1. */
  eventNumber: number
  stage: string
  camera: 'active' | 'inactive'
  gate: 'fetching' | 'scan-disabled' | 'not-found-open' | 'preview-open' | 'ready'
  network: 'checking' | 'online' | 'offline'
}

interface ScannerState {
  isFetching: boolean
  /** False while the result covers the whole picture. */
  isScanEnabled: boolean
  isNotFoundModalVisible: boolean
  isProductPreviewVisible: boolean
}

interface Connection {
  isConnected: boolean | null
  isInternetReachable: boolean | null
}

interface Facts extends ScannerState, Connection, Pick<ScanDiagnostic, 'code' | 'eventNumber' | 'stage'> {
  /** A code from the debug panel has none. */
  format?: string
  isCameraActive: boolean
}

/** What holds a read back, in the scanner's own order. An open preview holds none back. */
const gateOf = (scanner: ScannerState) => {
  if (scanner.isFetching) return 'fetching'
  if (!scanner.isScanEnabled) return 'scan-disabled'
  if (scanner.isNotFoundModalVisible) return 'not-found-open'
  return scanner.isProductPreviewVisible ? 'preview-open' : 'ready'
}

const networkOf = ({ isConnected, isInternetReachable }: Connection) => {
  if (isConnected === null || isInternetReachable === null) return 'checking'
  return isConnected && isInternetReachable ? 'online' : 'offline'
}

export const buildScanDiagnostic = (facts: Facts): ScanDiagnostic => ({
  code: facts.code,
  format: facts.format ?? 'debug/manual',
  eventNumber: facts.eventNumber,
  stage: facts.stage,
  camera: facts.isCameraActive ? 'active' : 'inactive',
  gate: gateOf(facts),
  network: networkOf(facts),
})
