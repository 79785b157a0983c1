interface Props {
  isVisible: boolean
  onClose: () => void
  onGoToSettings: () => void
}

/** Asks for the right to know where the phone is, without which no photos can be sent. */
export function NoCameraModal(_props: Props) {
  return null
}
