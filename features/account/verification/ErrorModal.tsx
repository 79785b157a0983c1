import { Colors } from '#/app/theme'
import { CloseIcon } from '#/ui/icons'
import { ResultDialog } from './ResultDialog'

interface Props {
  isVisible: boolean
  onModalHide: () => void
}

export function ErrorModal(props: Props) {
  return (
    <ResultDialog
      {...props}
      icon={<CloseIcon size="M" />}
      title="My Bad!"
      text="Looks like the attempts are over. Try again later"
      tint={Colors.errorModalBackground}
    />
  )
}
