import type { RouteProp } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { WINDOW_WIDTH } from '#/app/constants'
import { PullToRefresh } from '#/app/platform/PullToRefresh'
import { useAction } from '#/app/store/useAction'
import { BackdropGradient } from '#/app/theme/BackdropGradient'
import type { WelcomeRoutes } from '#/features/account/routes'
import { AppSafeArea } from '#/ui/AppSafeArea'
import { Loader } from '#/ui/Loader'
import { Pager, type PagerHandle } from './Pager'
import { questionsRequest } from './questions'
import { RETAKE } from './retake'
import { Slide } from './Slide'
import { useQuiz } from './useQuiz'
import { WelcomeFooter } from './WelcomeFooter'

interface Props {
  route: RouteProp<WelcomeRoutes, 'OnBoardingSlider'>
}

/** The quiz, one question a page. */
export function WelcomeSlider({ route }: Props) {
  const from = route.params?.from
  const isRetake = from === RETAKE
  const pager = useRef<PagerHandle>(null)
  const [currentStep, setCurrentStep] = useState(0)
  const loadQuestions = useAction(questionsRequest)
  const { loaded, questions, total, isSubmitting, onSelectOption, handleSubmit, snoozeQuizForMonth } =
    useQuiz(isRetake)

  const turn = (by: 1 | -1) => {
    setCurrentStep(currentStep + by)
    pager.current?.turn(by)
  }
  const handleTapBack = () => turn(-1)

  const refreshControl = (
    <PullToRefresh refreshing={loaded.isRefreshing} onRefresh={() => loadQuestions({ isRefreshing: true })} />
  )

  return (
    <BackdropGradient style={styles.screen}>
      <AppSafeArea style={styles.screen}>
        {questions.length === 0 ? (
          <ScrollView refreshControl={refreshControl} />
        ) : (
          <>
            <Pager ref={pager} onPageReached={setCurrentStep}>
              {questions.map((question, index) => (
                <ScrollView key={question.id} refreshControl={refreshControl} style={styles.page}>
                  <Slide
                    question={question}
                    isFirst={index === 0}
                    from={from}
                    total={total}
                    onSelectOption={onSelectOption}
                    handleTapBack={handleTapBack}
                  />
                </ScrollView>
              ))}
            </Pager>
            <WelcomeFooter
              currentStep={currentStep}
              numberOfQuestions={total}
              isLoading={isSubmitting || loaded.isFetching}
              handleTapNext={() => turn(1)}
              handleSubmit={handleSubmit}
              snoozeQuizForMonth={isRetake ? undefined : snoozeQuizForMonth}
            />
          </>
        )}
      </AppSafeArea>
      <Loader global isFetching={loaded.isFetching} />
    </BackdropGradient>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { width: WINDOW_WIDTH },
})
