import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { Colors, Fonts } from '#/app/theme'
import { RETAKE } from '#/features/account/routes'
import { GoBackButton } from '#/ui/GoBackButton'
import { Image } from '#/ui/Image'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import type { Question } from './questions'
import type { QuestionOption } from './quizAnswers'

interface Props {
  question: Question
  isFirst: boolean
  /** The route parameter of the quiz. */
  from?: string
  total: number
  onSelectOption: (questionId: Question['id'], optionId: QuestionOption['id']) => void
  handleTapBack: () => void
}

const isOther = ({ optionText = '' }: QuestionOption) => optionText.trim().toLowerCase() === 'other'

const moveOtherToEnd = (options: QuestionOption[]) => [
  ...options.filter(option => !isOther(option)),
  ...options.filter(isOther),
]

/** One question of the quiz, of which any number of options may be chosen. */
export const Slide = memo(function Slide({
  question,
  isFirst,
  from,
  total,
  onSelectOption,
  handleTapBack,
}: Props) {
  const isRetake = from === RETAKE

  return (
    <View style={styles.page}>
      {(!isFirst || isRetake) && (
        <GoBackButton onClick={isFirst ? undefined : handleTapBack} style={styles.back} />
      )}
      {isFirst && (
        <View style={styles.hint}>
          <HintIcon style={StyleSheet.absoluteFill} />
          <Text maxFontSizeMultiplier={1} style={styles.hintText}>
            {`Before we start, ${total} quick questions to customize the app just for you.`}
          </Text>
        </View>
      )}
      <Image source={require('#/app/Images/Scan/tovin-avatar.png')} style={styles.avatar} />
      <Text role="heading" maxFontSizeMultiplier={1.5} style={styles.title}>
        {question.text}
      </Text>
      <View style={styles.options}>
        {moveOtherToEnd(question.options).map(option => (
          <Option
            key={option.id}
            option={option}
            width={getItemWidth(question.columnsNumber)}
            onPress={() => onSelectOption(question.id, option.id)}
          />
        ))}
      </View>
    </View>
  )
})

interface OptionProps {
  option: QuestionOption
  width: number
  onPress: () => void
}

const Option = ({ option: { optionText, isSelected = false }, width, onPress }: OptionProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.option, { width }, isSelected && styles.selectedOption]}
  >
    <Text
      numberOfLines={3}
      maxFontSizeMultiplier={1.5}
      style={[styles.optionText, isSelected && styles.selectedText]}
    >
      {optionText}
    </Text>
  </Touchable>
)

const OUTLINE =
  'M18 2H130A16 16 0 0 1 146 18V54A16 16 0 0 1 130 70H40L20 85L24 70H18A16 16 0 0 1 2 54V18A16 16 0 0 1 18 2Z'

/** A speech bubble. */
const HintIcon = makeIcon({
  width: 148,
  height: 88,
  viewBox: '0 0 148 88',
  color: 'neonAqua',
  shapes: [{ d: OUTLINE, fill: Colors.white }],
  lines: [OUTLINE],
  lineWidth: 2,
})

const MARGIN = 24
const COLUMN_GAP = 20

const getItemWidth = (columns: number) => (WINDOW_WIDTH - 2 * MARGIN - COLUMN_GAP * (columns - 1)) / columns

const OPTION_HEIGHT = 24 + 20 * Fonts.fontScale

const styles = StyleSheet.create({
  page: { paddingTop: 80, paddingHorizontal: MARGIN, paddingBottom: 24 },
  back: { position: 'absolute', top: 16, left: MARGIN },
  hint: { position: 'absolute', top: 8, right: 16, width: 148, height: 88, alignItems: 'center' },
  hintText: { maxWidth: 120, marginTop: 16, fontSize: 10, lineHeight: 13, textAlign: 'center' },
  avatar: { alignSelf: 'center', width: 96, height: 96, borderRadius: 48 },
  title: {
    marginVertical: 24,
    fontSize: Fonts.size.h2,
    fontWeight: Fonts.weight.bold,
    color: Colors.title,
    textAlign: 'center',
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: COLUMN_GAP, rowGap: 12 },
  option: {
    minHeight: OPTION_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: OPTION_HEIGHT / 2,
    borderColor: Colors.accent,
    backgroundColor: Colors.white,
  },
  selectedOption: { backgroundColor: Colors.accent },
  optionText: { fontSize: Fonts.size.medium, fontWeight: Fonts.weight.semiBold, textAlign: 'center' },
  selectedText: { color: Colors.white },
})
