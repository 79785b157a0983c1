interface NetInfoProps {
  /** The code looked up last. */
  barcode?: string
  onBarCodeRead: (code: string) => void
}

/** The state of the network, and a button that sends a test code. */
export function NetInfo(_props: NetInfoProps) {
  return null
}

/** Copies what went wrong in the last lookup. Draws nothing unless something did. */
export function CopyErrorButton() {
  return null
}
