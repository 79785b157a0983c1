import { useEffect, useState } from 'react'
import { getStoredAccessToken } from '#/app/api/tokenPair'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { openHome } from '#/app/navigation/home'
import { showOnly } from '#/app/navigation/showOnly'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'
import { getRefreshTokenActions } from '#/app/session/auth'
import { useExistingUser } from '#/app/session/useExistingUser'
import { STORES_GET } from '#/app/store/actionTypes'
import { buildAction } from '#/app/store/buildAction'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { allergensSaved } from '#/features/product/allergens/allergenSaves'
import { Toast } from '#/ui/Toast'
import { type Question, questionsRequest } from './questions'
import { answersOf, postAnswers, type QuestionOption, snoozeQuiz, storeAnswers } from './quizAnswers'

const select = (questions: Question[], questionId: Question['id'], optionId: QuestionOption['id']) =>
  questions.map(question =>
    question.id === questionId
      ? {
          ...question,
          options: question.options.map(option =>
            option.id === optionId ? { ...option, isSelected: !option.isSelected } : option,
          ),
        }
      : question,
  )

/** The user's choices, and where the quiz leads: on a first run, or when it is taken again. */
export const useQuiz = (isRetake: boolean) => {
  const navigation = useAppNavigation()
  const closeScreen = useCloseScreen()
  const dispatch = useAppDispatch()
  const { existingUser, guestUser } = useExistingUser()
  const loaded = useAppSelector(rootSelectors.getQuestions)
  /** The questions as they were loaded, which the choices are compared with. */
  const [shown, setShown] = useState(loaded)
  const [questions, setQuestions] = useState(loaded.questions)
  const [hasChosen, setHasChosen] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)

  // Newer questions replace the stored ones until the user has chosen something. An empty list never does.
  if (!hasChosen && loaded.questions.length > 0 && loaded.questions !== questions) {
    setShown(loaded)
    setQuestions(loaded.questions)
  }

  useOnComponentDidMount(() => {
    if (isRetake || loaded.questions.length === 0) dispatch(questionsRequest())
  })

  const isLoading = loaded.isFetching || loaded.isRefreshing
  const isNothingToAsk = !isLoading && questions.length === 0 && !isRetake && existingUser !== null
  useEffect(() => {
    if (isNothingToAsk) showOnly(navigation, existingUser ? 'App' : 'Login')
  }, [isNothingToAsk, existingUser, navigation])

  const onSelectOption = (questionId: Question['id'], optionId: QuestionOption['id']) => {
    setHasChosen(true)
    setQuestions(asked => select(asked, questionId, optionId))
  }

  const finishPost = () => {
    Toast('All set! Your choices are saved.')
    dispatch(getRefreshTokenActions.request())
    dispatch(allergensSaved())
  }

  const handleSubmit = async () => {
    setIsSubmitting(true)
    const answers = answersOf(questions)
    if (!isRetake && !existingUser) {
      await storeAnswers(answers)
      showOnly(navigation, 'Login')
      return
    }
    await postAnswers(answers, answersOf(shown.questions), finishPost)
    if (isRetake) closeScreen()
    else if (navigation.isFocused()) openHome(navigation)
    dispatch(buildAction(STORES_GET.REQUEST))
  }

  const snoozeQuizForMonth = async () => {
    snoozeQuiz()
    const hasSession = !guestUser && (await getStoredAccessToken())
    if (hasSession) openHome(navigation)
    else navigation.navigate('Login')
  }

  return {
    loaded,
    questions,
    total: shown.total,
    isSubmitting,
    onSelectOption,
    handleSubmit,
    snoozeQuizForMonth,
  }
}
