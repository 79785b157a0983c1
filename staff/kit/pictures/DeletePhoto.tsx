import { Colors } from '#/app/theme'
import { Trash } from '#/ui/icons'
import { PhotoButton } from './PhotoButton'

interface Props {
  name: string
  onPress: () => void
  /** Distance from the lower edge of the photo. */
  bottom?: number
}

/** The button over a photo that deletes it. */
export const DeletePhoto = ({ name, onPress, bottom = 30 }: Props) => (
  <PhotoButton aria-label={name} onPress={onPress} style={{ bottom, left: 15 }}>
    <Trash fill={Colors.error2} width={18} height={18} viewBox="0 0 24 24" />
  </PhotoButton>
)
