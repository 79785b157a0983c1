interface Props {
  /** A product is being looked up. */
  isFetching: boolean
  isVisible: boolean
}

/** The card that tells how to hold the phone. */
export function ScannerHelperModal(_props: Props) {
  return null
}
