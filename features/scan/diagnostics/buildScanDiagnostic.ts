export interface ScanDiagnostic {
  code: string
  format: string
  eventNumber: number
  stage: string
  camera: string
  gate: string
  network: string
}

interface Facts {
  code: string
  format?: string
  eventNumber: number
  stage: string
  isCameraActive: boolean
  isFetching: boolean
  isScanEnabled: boolean
  isNotFoundModalVisible: boolean
  isProductPreviewVisible: boolean
  isConnected: boolean | null
  isInternetReachable: boolean | null
}

export const buildScanDiagnostic = ({ code, eventNumber, stage }: Facts): ScanDiagnostic => ({
  code,
  format: '',
  eventNumber,
  stage,
  camera: '',
  gate: '',
  network: '',
})
