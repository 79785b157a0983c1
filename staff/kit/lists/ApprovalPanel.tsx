import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Trash } from '#/ui/icons'
import { makeIcon } from '#/ui/icons/makeIcon'
import { getDefaultShadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

interface Props {
  /** How many items are selected. Nothing can be pressed before there is one. */
  amount: number
  isLoading: boolean
  approve: () => void
  reject: () => void
  /** Whether rejected items are gone for good. */
  isDeletion?: boolean
  skip?: () => void
}

/** The bar at the foot of a list in which staff select many items, to decide on them at once. */
export const ApprovalPanel = ({ amount, isLoading, approve, reject, isDeletion = false, skip }: Props) => {
  const isOff = isLoading || amount === 0
  const RejectIcon = isDeletion ? Trash : Cross

  return (
    <View style={styles.bar}>
      <Touchable
        aria-label={isDeletion ? 'Delete' : 'Reject'}
        disabled={isOff}
        onPress={reject}
        style={styles.button}
      >
        <RejectIcon fill={isOff ? Colors.disabled : Colors.destructive} />
      </Touchable>
      {skip && (
        <Touchable aria-label="Skip" disabled={isOff} onPress={skip} style={styles.button}>
          <Onward fill={isOff ? Colors.disabled : Colors.underReview} />
        </Touchable>
      )}
      <Text style={styles.text}>{amount ? `${amount} items selected` : 'Select items'}</Text>
      <Touchable aria-label="Approve" disabled={isOff} onPress={approve} style={styles.button}>
        <Tick fill={isOff ? Colors.disabled : Colors.accent} />
      </Touchable>
    </View>
  )
}

const disc = 'M12 0A12 12 0 1 1 12 24A12 12 0 1 1 12 0Z'
const verdict = (line: string) =>
  makeIcon({
    width: 24,
    height: 24,
    fill: 'accent',
    shapes: [disc],
    lines: [{ d: line, stroke: Colors.white }],
    lineWidth: 2.8,
  })
const Tick = verdict('M6.8 12.6L10.6 16.4L17.4 8.6')
const Cross = verdict('M8 8L16 16M16 8L8 16')
const Onward = makeIcon({
  width: 24,
  height: 24,
  fill: 'underReview',
  lines: ['M3 19C3.5 12.5 7.5 9.5 13 9.5H20', 'M14.5 4L20 9.5L14.5 15'],
  lineWidth: 2.8,
})

const styles = StyleSheet.create({
  bar: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    backgroundColor: Colors.white,
    ...getDefaultShadow(false),
  },
  button: { padding: 18 },
  text: { flexShrink: 1, width: 130 * Fonts.fontScale, fontWeight: Fonts.weight.bold, textAlign: 'center' },
})
