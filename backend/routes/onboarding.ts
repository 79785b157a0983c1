import type { Records } from '#/backend/records/createRecords'
import type { OnboardingAnswer, OnboardingQuestion } from '#/backend/records/types'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

/** The answers to a question. Staff can edit only those that they have written themselves. */
export const answersTo = ({ type, options }: OnboardingQuestion, { allergens, stores }: Records) => {
  const offered = {
    allergen: allergens.map(({ id, displayName }) => ({ id, optionText: displayName })),
    store: stores.map(({ id, name }) => ({ id, optionText: name })),
    custom: [],
  }
  return [
    ...offered[type].map(option => ({ ...option, isEditable: false })),
    ...options.map(option => ({ ...option, isEditable: true })),
  ]
}

const sampleAnswer: OnboardingAnswer = { id: 0, type: 'custom', options: [{ id: '' }] }

export const onboardingRoutes = (api: ApiRoutes, state: State) => {
  api.get('/profile/onboarding', context => {
    const { answers, allergenIds } = context.var.user
    const questions = state.records.questions
      .filter(({ isEnabled }) => isEnabled)
      .map(question => {
        const { id, type, text, columnsNumber } = question
        const answer = answers.find(candidate => candidate.id === id)
        const chosen = answer?.options.map(option => option.id) ?? []
        const options = answersTo(question, state.records).map(({ isEditable, ...option }) => {
          const ids = type === 'allergen' && !isEditable ? allergenIds : chosen
          return { ...option, isSelected: ids.includes(String(option.id)) }
        })
        return { id, type, text, columnsNumber, options }
      })
    return succeed(context, { questions, total: questions.length })
  })

  api.post('/profile/onboarding/answer', async context => {
    const { user } = context.var
    const { answers } = await readJson(context, { answers: [sampleAnswer] })
    user.answers = answers
    const avoided = answers.find(({ type }) => type === 'allergen')?.options.map(({ id }) => id)
    const { allergens } = state.records
    if (avoided) user.allergenIds = avoided.filter(wanted => allergens.some(({ id }) => id === wanted))
    return succeed(context, {}, 'Answers saved')
  })
}
