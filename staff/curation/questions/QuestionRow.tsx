import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { DragIcon } from '#/staff/kit/icons'
import { shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

/** Colours of the dot before a question. */
const dots = { current: Colors.accent, active: Colors.accentLight, off: Colors.error }

interface Props {
  text: string
  state: keyof typeof dots
  onPress: () => void
  /** Missing where the rows have a fixed order. */
  isDragged?: boolean
}

/** A question in the list of those that staff have written. */
export const QuestionRow = ({ text, state, onPress, isDragged }: Props) => (
  <Touchable
    aria-label={`${text}, ${state}`}
    onPress={onPress}
    style={[styles.row, isDragged && shadow.drug]}
  >
    {isDragged !== undefined && <DragIcon />}
    <View style={[styles.dot, { backgroundColor: dots[state] }]} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 16,
    borderRadius: 7,
    backgroundColor: Colors.white,
    ...StyleSheet.flatten(shadow.container),
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { flex: 1 },
})
