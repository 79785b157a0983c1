import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { askServer } from '#/app/api/askServer'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { showGeneralNetworkErrorToast } from '#/app/api/networkToasts'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { useMenuLink } from '#/staff/kit/editor/useMenuLink'
import { tellReason } from '#/staff/kit/failures'
import { type Answer, newAnswer } from './answers'
import { onboardingQuestionsRequest } from './onboardingQuestions'
import { pollsRequest } from './polls'
import { textOf, useLostQuestion } from './useLostQuestion'

interface Counted {
  questionText?: string
  text?: string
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
  /** Makes what is sent to the server. Without an id it writes a new question. */
  bodyOf: (draft: Draft, id?: Id) => object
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
  const { draft, change, renew, field } = useDraft<Draft>(() => start)
  const { once, send, whileBusy, isBusy, isDone } = useDecisions(undefined, textOf(draft))
  const lost = useLostQuestion(kind)
  const writtenId = useRef(id)
  const [isLoading, setIsLoading] = useState(Boolean(id))

  const changeAnswers = (options: Answer[]) => change({ options } as Partial<Draft>)
  const answers = draft.options ?? []

  // Loads only when the editor opens: later the answer would replace what was typed.
  const load = useEffectEvent(async () => {
    if (!id) return
    const endpoint = endpointSchema.admin[kind].withId(encodeURIComponent(id))
    try {
      const reply = await askServer<ServerReply & { [name in typeof record]?: Counted }>(
        endpoint.withParams(queryOf({ withStatistics: true })),
        { omitsContentType: true },
      )
      const counted = reply[record]
      if (!counted?.options) throw reply
      renew({ options: counted.options, totalVotes: counted.totalVotes } as Partial<Draft>)
    } catch {
      if (navigation.isFocused()) showGeneralNetworkErrorToast()
    }
    setIsLoading(false)
  })
  useEffect(() => void load(), [])

  const save = once(async () => {
    writtenId.current ??= await whileBusy(lost.find())
    const isSaved = await send({
      endpoint: endpointSchema.admin[`${kind}/${writtenId.current ? 'update' : 'create'}`],
      json: bodyOf(draft, writtenId.current),
      tell: tellReason,
      onFailure: ({ isRejected }) => {
        if (isRejected) lost.remember(draft)
        dispatch(reload({ isRefreshing: true }))
      },
    })
    if (isSaved) dispatch(reload({ isInitialFetching: true }))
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
