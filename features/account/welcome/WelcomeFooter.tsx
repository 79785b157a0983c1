import { StyleSheet, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { Button } from '#/ui/Button'

interface Props {
  currentStep: number
  numberOfQuestions: number
  isLoading: boolean
  handleTapNext: () => void
  handleSubmit: () => void
  /** Puts the quiz off. A retake has nothing to put off. */
  snoozeQuizForMonth?: () => void
}

export function WelcomeFooter({
  currentStep,
  numberOfQuestions,
  isLoading,
  handleTapNext,
  handleSubmit,
  snoozeQuizForMonth,
}: Props) {
  const isLast = currentStep === numberOfQuestions - 1

  return (
    <View style={styles.footer}>
      <Button disabled={isLoading} onPress={isLast ? handleSubmit : handleTapNext}>
        {isLast ? 'Submit' : 'Continue'}
      </Button>
      {snoozeQuizForMonth && (
        <Button link btnStyle={styles.later} disabled={isLoading} onPress={snoozeQuizForMonth}>
          Remind me later
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    /** On a retake it leaves room for the scan button, which rises from the tab bar. */
    minHeight: 70 + 30 * Fonts.fontScale,
    paddingTop: 8,
    paddingBottom: 4,
    paddingHorizontal: 24,
  },
  /** As high as a finger needs. */
  later: { paddingVertical: 12 },
})
