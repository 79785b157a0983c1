import type { Id } from '#/app/ids'
import { type Answer, isNewAnswer } from './answers'
import type { OnboardingQuestion } from './onboardingQuestions'
import type { Poll } from './polls'

/** The records as their editors hold them, and as they are sent to the server. */

export type PollDraft = Omit<Poll, 'id'> & { options: Answer[] }

export const pollDraftOf = ({
  questionText = '',
  type = 'multiple_choice',
  isEnabled = false,
  options = [],
  totalVotes,
}: Partial<Poll> = {}): PollDraft => ({ questionText, type, isEnabled, options, totalVotes })

export const pollBody = ({ questionText, options, type, isEnabled }: PollDraft, id?: Id) => ({
  ...(id && { id }),
  questionText,
  options: options.map((answer, priorityOrder) =>
    isNewAnswer(answer) ? { optionText: answer.optionText, priorityOrder } : { ...answer, priorityOrder },
  ),
  type,
  isEnabled,
})

export type QuestionDraft = Omit<OnboardingQuestion, 'id'>

/** The answers of an existing question are loaded later, with its details. */
export const questionDraftOf = (question?: OnboardingQuestion): QuestionDraft => ({
  text: question?.text ?? '',
  type: question?.type ?? 'custom',
  columnsNumber: question?.columnsNumber ?? 1,
  isEnabled: question?.isEnabled ?? false,
  totalVotes: question?.totalVotes,
  options: question ? undefined : [],
})

/** `place` is the id of an existing question or the position of a new one. */
export const questionBody = (
  { text, type, columnsNumber, isEnabled, options = [] }: QuestionDraft,
  place: { id: Id } | { priorityOrder: number },
) => ({
  ...place,
  text,
  options: options
    .filter(({ isEditable }) => isEditable)
    .map(answer => ({ ...(!isNewAnswer(answer) && { id: answer.id }), optionText: answer.optionText })),
  type,
  columnsNumber: String(columnsNumber),
  isEnabled,
})
