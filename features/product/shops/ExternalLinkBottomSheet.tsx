interface Props {
  sellableLink?: string
  isVisible: boolean
  onClose: () => void
}

/** A shop's page inside the app. */
export const ExternalLinkBottomSheet = (_props: Props) => null
