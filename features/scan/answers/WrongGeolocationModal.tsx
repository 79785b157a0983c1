interface Props {
  isVisible: boolean
  onClose: () => void
}

/** Tells that photos can't be sent from where the phone is. */
export function WrongGeolocationModal(_props: Props) {
  return null
}
