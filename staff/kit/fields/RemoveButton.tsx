import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Image } from '#/ui/Image'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** What it takes away, for screen readers. */
  name: string
  onPress: () => void
}

/** The cross at the end of a row that can be taken out of a form. */
export const RemoveButton = ({ name, onPress }: Props) => (
  <Touchable aria-label={`Remove ${name}`} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={onPress}>
    <Image source={require('#/app/Images/close.png')} style={{ width: 25, height: 25 }} />
  </Touchable>
)
