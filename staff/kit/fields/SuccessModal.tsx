interface SuccessLink {
  text: string
  onPress: () => void
  /** A loader stands in its place. */
  isLoading?: boolean
}

interface Props {
  isVisible: boolean
  title: string
  description?: string
  /** From top to bottom. Those that are not offered may stand as false or undefined. */
  links: (SuccessLink | false | undefined)[]
  /** The dialog has finished hiding. */
  onClosed?: () => void
}

/** Says that a record was saved, and where to go from there. Only its links close it. */
export const SuccessModal = (_props: Props) => null
