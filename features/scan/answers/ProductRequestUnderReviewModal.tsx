interface Props {
  isVisible: boolean
  onClose: () => void
}

/** Tells that photos of a product have been sent already. */
export function ProductRequestUnderReviewModal(_props: Props) {
  return null
}
