import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { InputField } from '#/staff/kit/fields/InputField'
import { RemovableRow } from '#/staff/kit/fields/RemovableRow'
import { DragIcon } from '#/staff/kit/icons'
import { Text } from '#/ui/Text'
import type { Answer } from './answers'

interface Props {
  answer: Answer
  onChange: (answer: Answer) => void
  onRemove: () => void
  /** Whether the rows can be dragged. */
  hasHandle?: boolean
}

/** An answer that staff write, with the number of shoppers who chose it. */
export function AnswerRow({ answer, onChange, onRemove, hasHandle }: Props) {
  const { optionText, isEditable = true, totalVotes = 0, totalVotesInPercentage = 0 } = answer

  return (
    <View style={styles.frame}>
      <RemovableRow name={optionText || 'answer'} onRemove={isEditable ? onRemove : undefined}>
        <View style={styles.content}>
          {hasHandle && <DragIcon />}
          <View style={styles.texts}>
            <Text style={styles.votes}>{`${totalVotesInPercentage.toFixed(2)}% (${totalVotes})`}</Text>
            <InputField
              placeholder="Answer"
              value={optionText}
              onChange={text => onChange({ ...answer, optionText: text })}
              disabled={!isEditable}
              textStyle={!isEditable && styles.fixed}
              containerStyle={styles.field}
            />
          </View>
        </View>
      </RemovableRow>
      <View style={styles.bar}>
        <View style={[styles.share, { width: `${totalVotesInPercentage}%` }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  texts: { flex: 1, paddingVertical: 10 },
  votes: { fontSize: Fonts.size.small, color: Colors.textTertiary },
  field: { paddingVertical: 4, paddingHorizontal: 0, borderBottomWidth: 0, backgroundColor: Colors.white },
  fixed: { color: Colors.underReview },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 3,
    backgroundColor: Colors.accentLight,
  },
  share: { height: 3, backgroundColor: Colors.accent },
})
