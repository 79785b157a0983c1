import { buildScanDiagnostic } from './buildScanDiagnostic'

const quiet = {
  code: '9521000001374',
  eventNumber: 1,
  stage: 'waiting: 1/2',
  isCameraActive: true,
  isFetching: false,
  isScanEnabled: true,
  isNotFoundModalVisible: false,
  isProductPreviewVisible: false,
  isConnected: true,
  isInternetReachable: true,
}

test.each([
  [{}, { format: 'debug/manual', camera: 'active', gate: 'ready', network: 'online' }],
  [{ isFetching: true, isScanEnabled: false, isProductPreviewVisible: true }, { gate: 'fetching' }],
  [{ isScanEnabled: false, isProductPreviewVisible: true }, { gate: 'scan-disabled' }],
  [{ isProductPreviewVisible: true }, { gate: 'preview-open' }],
  [{ isInternetReachable: null }, { network: 'checking' }],
  [{ isConnected: false, isInternetReachable: null }, { network: 'checking' }],
  [{ isInternetReachable: false }, { network: 'offline' }],
])('%j reads %j', (state, record) => {
  expect(buildScanDiagnostic({ ...quiet, ...state })).toMatchObject(record)
})
