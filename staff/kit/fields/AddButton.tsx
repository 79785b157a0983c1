import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** What it adds to, for screen readers. */
  title: string
  onPress: () => void
  disabled?: boolean
}

/** "Add", across from the title of a part of a form that holds several things. */
export const AddButton = ({ title, onPress, disabled }: Props) => (
  <Touchable
    aria-label={`Add ${title}`}
    disabled={disabled}
    hitSlop={HIT_SLOP_ALL_DIRECTIONS}
    onPress={onPress}
  >
    <Text style={{ fontSize: Fonts.size.input, color: disabled ? Colors.disabled : Colors.accent }}>Add</Text>
  </Touchable>
)
