import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { HeaderForm } from '#/ui/HeaderForm'
import { type Poll, pollsRequest } from './polls'
import { QuestionRow } from './QuestionRow'

/** The questions of all weeks, with the one that shoppers are asked now. */
export function PollsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'WeeklyPolls'>()
  const list = useAppSelector(rootSelectors.getPolls)
  const current = list.polls.find(({ isEnabled }) => isEnabled)
  const stateOf = (poll: Poll) => (poll === current ? 'current' : poll.isEnabled ? 'active' : 'off')

  return (
    <ListScreen
      header={
        <HeaderForm
          navigation={navigation}
          isBackIcon
          title="Weekly Polls"
          rightActionName="Add"
          onSubmit={() => navigation.navigate('WeeklyPollDetails')}
        />
      }
      items={list.polls}
      paging={list}
      load={request => dispatch(pollsRequest(request))}
      opening="always"
      stopsAtFailure
      emptyText="No pools found."
      renderItem={poll => (
        <QuestionRow
          text={poll.questionText}
          state={stateOf(poll)}
          onPress={() => navigation.navigate('WeeklyPollDetails', poll)}
        />
      )}
    />
  )
}
