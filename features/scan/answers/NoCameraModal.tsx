import { LocationDialog } from './LocationDialog'

interface Props {
  isVisible: boolean
  onClose: () => void
  onGoToSettings: () => void
}

/** Asks for the location permission, without which no photos can be sent. */
export const NoCameraModal = ({ isVisible, onClose, onGoToSettings }: Props) => (
  <LocationDialog
    isVisible={isVisible}
    title="Ooops! Did you mean that?"
    text="In order to submit products for review, it is necessary to grant access to your location."
    action="Go to settings"
    onAction={onGoToSettings}
    onClose={onClose}
  />
)
