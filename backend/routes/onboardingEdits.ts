import { arrange } from '#/backend/arrange'
import { change, demand, demandById, refuseIf } from '#/backend/changes'
import type { OnboardingQuestion } from '#/backend/records/types'
import { type ApiRoutes, readPage, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'
import { countVotes } from '#/backend/votes'
import { answersTo } from './onboarding'

const types = ['custom', 'allergen', 'store'] as const

/** The quiz for new shoppers, as admins write it. */
export const onboardingEditRoutes = (api: ApiRoutes, state: State) => {
  const findQuestion = (id: unknown) => demandById(state.records.questions, id, 'Question not found')

  const describe = ({ id, text, type, columnsNumber, isEnabled }: OnboardingQuestion) => ({
    id,
    text,
    type,
    columnsNumber,
    isEnabled,
  })

  const countAnswers = (question: OnboardingQuestion) => {
    const answers = state.records.users.flatMap(user => user.answers.filter(({ id }) => id === question.id))
    const chosen = answers.flatMap(({ options }) => options.map(({ id }) => id))
    return countVotes(
      answersTo(question, state.records),
      ({ id }) =>
        (question.earlierVotes[id] ?? 0) + chosen.filter(answerId => answerId === String(id)).length,
    )
  }

  api.get(
    '/admin/onboarding',
    change(context => {
      const { questions } = state.records
      const page = takePage(questions, readPage(context, 10))
      return { questions: page.map(describe), total: questions.length, types }
    }),
  )

  api.get(
    '/admin/onboarding/:id',
    change(context => {
      const question = findQuestion(context.req.param('id'))
      const isCounted = context.req.query('withStatistics') === 'true'
      const answers = isCounted ? countAnswers(question) : { options: answersTo(question, state.records) }
      return { question: { ...describe(question), ...answers } }
    }),
  )

  const save = (find?: (id: unknown) => OnboardingQuestion) =>
    change(async context => {
      const { records } = state
      const wanted = await readJson(context, {
        id: '',
        text: '',
        type: '',
        columnsNumber: '1',
        isEnabled: false,
        priorityOrder: 0,
        options: [{ id: '', optionText: '' }],
      })
      const known = find?.(wanted.id)
      const type = demand(
        types.find(name => name === wanted.type),
        'Unknown type of question',
      )
      const isComplete =
        wanted.text.trim() &&
        wanted.options.every(({ optionText }) => optionText.trim()) &&
        (type !== 'custom' || wanted.options.length > 0)
      refuseIf(!isComplete, 'Please enter a question and its answers')
      const question = {
        id: known?.id ?? records.nextId(),
        type,
        text: wanted.text,
        columnsNumber: Number(wanted.columnsNumber) || 1,
        isEnabled: wanted.isEnabled,
        options: wanted.options.map(({ id: optionId, optionText }) => ({
          id: known?.options.find(({ id }) => String(id) === optionId)?.id ?? records.nextId(),
          optionText,
        })),
        earlierVotes: known?.earlierVotes ?? {},
      }
      if (known) Object.assign(known, question)
      else records.questions.splice(wanted.priorityOrder, 0, question)
    })

  api.post('/admin/onboarding/create', save())
  api.post('/admin/onboarding/update', save(findQuestion))
  api.post(
    '/admin/onboarding/priority',
    change(async context => {
      const { questions } = await readJson(context, { questions: [''] })
      state.records.questions = arrange(state.records.questions, questions)
    }),
  )
}
