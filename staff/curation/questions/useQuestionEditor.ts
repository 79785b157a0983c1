import { useEffect, useEffectEvent, useState } from 'react'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { ServerReply } from '#/app/api/replies'
import { callOrThrow } from '#/app/api/requests'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { useMenuLink } from '#/staff/kit/editor/useMenuLink'
import { tellReason } from '#/staff/kit/sendWrite'
import { type Answer, newAnswer } from './answers'
import { onboardingQuestionsRequest } from './onboardingQuestions'
import { pollsRequest } from './polls'

interface Counted {
  options?: Answer[]
  totalVotes?: number
}

const kinds = {
  poll: {
    record: 'poll',
    name: 'Poll',
    list: 'WeeklyPolls',
    listName: 'Weekly Polls List',
    reload: pollsRequest,
  },
  onboarding: {
    record: 'question',
    name: 'Question',
    list: 'OnBoardingQuestions',
    listName: 'Onboarding Questions List',
    reload: onboardingQuestionsRequest,
  },
} as const

interface Settings<Draft> {
  /** Missing for a new question. */
  id?: Id
  start: Draft
  /** Makes what is sent to the server. */
  bodyOf: (draft: Draft) => object
}

/** What the editors of polls and of the quiz do alike. `frame` is for `EditorScreen`. */
export const useQuestionEditor = <Draft extends Counted>(
  kind: keyof typeof kinds,
  { id, start, bodyOf }: Settings<Draft>,
) => {
  const { name, record, list, listName, reload } = kinds[kind]
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'WeeklyPolls'>()
  const menuLink = useMenuLink()
  const { once, send, isBusy, isDone } = useDecisions()
  const { draft, change, field } = useDraft<Draft>(() => start)
  const [isLoading, setIsLoading] = useState(Boolean(id))

  const changeAnswers = (options: Answer[]) => change({ options } as Partial<Draft>)
  const answers = draft.options ?? []

  // Loads only when the editor opens: later the answer would replace what was typed.
  const load = useEffectEvent(async () => {
    if (!id) return
    const endpoint = endpointSchema.admin[kind].withId(encodeURIComponent(id))
    try {
      const reply = await callOrThrow<ServerReply & { [name in typeof record]?: Counted }>(
        endpoint.withParams(queryOf({ withStatistics: true })),
      )
      const counted = reply[record]
      if (!counted?.options) throw reply
      change({ options: counted.options, totalVotes: counted.totalVotes } as Partial<Draft>)
    } catch {
      if (navigation.isFocused()) showGeneralNetworkErrorToast()
    }
    setIsLoading(false)
  })
  useEffect(() => void load(), [])

  const save = once(async () => {
    const endpoint = endpointSchema.admin[`${kind}/${id ? 'update' : 'create'}`]
    if (await send({ endpoint, json: bodyOf(draft), tell: tellReason }))
      dispatch(reload({ isInitialFetching: true }))
  })

  return {
    draft,
    change,
    field,
    changeAnswers,
    addAnswer: () => changeAnswers([...answers, newAnswer()]),
    /** Props for the row of an answer. */
    answerProps: (answer: Answer) => ({
      answer,
      onChange: (changed: Answer) =>
        changeAnswers(answers.map(other => (other.id === answer.id ? changed : other))),
      onRemove: () => changeAnswers(answers.filter(other => other.id !== answer.id)),
    }),
    frame: {
      isBackIcon: true,
      rightActionName: id ? 'Update' : 'Save',
      onSubmit: save,
      // An update without the answers would delete them.
      disabled: !draft.options,
      isBusy: isBusy || isLoading,
      dialog: {
        isVisible: isDone,
        title: `The ${name} has been successfully ${id ? 'updated' : 'created'}`,
        links: [{ text: `View ${listName}`, onPress: () => navigation.popTo(list) }, menuLink],
      },
    },
  }
}
