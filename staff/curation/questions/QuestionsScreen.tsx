import { StyleSheet } from 'react-native'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import type { PageRequest } from '#/app/store/pagedSteps'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { ReorderList } from '#/staff/kit/lists/ReorderList'
import { BaseStyle } from '#/ui/BaseStyle'
import { Failure } from '#/ui/Failure'
import { HeaderForm } from '#/ui/HeaderForm'
import { Loader } from '#/ui/Loader'
import { useNextPage } from '#/ui/useNextPage'
import { onboardingQuestionsRequest, updatePriorityRequest } from './onboardingQuestions'
import { QuestionRow } from './QuestionRow'

/** The quiz for new shoppers, whose order admins change by dragging. */
export function QuestionsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'OnBoardingQuestions'>()
  const {
    onboardingQuestions: questions,
    types,
    ...paging
  } = useAppSelector(rootSelectors.getOnboardingQuestions)
  const load = (request: PageRequest) => dispatch(onboardingQuestionsRequest(request))
  const { loadMore, foot } = useNextPage(paging, load)
  useOnComponentDidMount(() => load({ isInitialFetching: true }))
  const others = { types, count: questions.length }

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderForm
        navigation={navigation}
        isBackIcon
        title="Onboarding Questions"
        rightActionName="Add"
        onSubmit={() => navigation.navigate('OnBoardingQuestionDetails', others)}
      />
      {paging.isInitialFetching ? (
        <Loader />
      ) : (
        <ReorderList
          items={questions}
          renderItem={(question, isDragged) => (
            <QuestionRow
              text={question.text}
              state={question.isEnabled ? 'active' : 'off'}
              isDragged={isDragged}
              onPress={() => navigation.navigate('OnBoardingQuestionDetails', { question, ...others })}
            />
          )}
          onReorder={ordered => dispatch(updatePriorityRequest({ ids: ordered.map(({ id }) => id) }))}
          // The order that is being loaded would overwrite the new one.
          isReorderable={!paging.isRefreshing}
          footer={foot}
          empty={
            paging.errorCounter ? <Failure retry={() => load({ isInitialFetching: true })} /> : undefined
          }
          onRefresh={() => load({ isRefreshing: true })}
          isRefreshing={paging.isRefreshing}
          onEndReached={loadMore}
        />
      )}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
})
