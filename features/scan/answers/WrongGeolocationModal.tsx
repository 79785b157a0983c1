import { LocationDialog } from './LocationDialog'

interface Props {
  isVisible: boolean
  onClose: () => void
}

/** Tells that photos can't be sent from where the phone is. */
export const WrongGeolocationModal = ({ isVisible, onClose }: Props) => (
  <LocationDialog
    isVisible={isVisible}
    title="We're sorry"
    text="Unfortunately, photo submission is not currently available in your region."
    action="Got it"
    onAction={onClose}
  />
)
