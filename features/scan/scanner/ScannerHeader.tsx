import type { TorchMode } from '#/app/platform/Camera'

interface Props {
  torchMode: TorchMode
  handleClose: () => void
  handleTorchMode: () => void
  handleScanHistoryTap: () => void
  /** A touch on the picture beside the buttons. */
  handleModalClose: () => void
}

/** The buttons over the camera's picture: close, torch, and the product scanned last. */
export function ScannerHeader(_props: Props) {
  return null
}
