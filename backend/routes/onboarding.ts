import type { Records } from '#/backend/records/createRecords'
import type { OnboardingAnswer, OnboardingQuestion } from '#/backend/records/types'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const optionsOf = ({ type, options }: OnboardingQuestion, { allergens, stores }: Records) => {
  if (type === 'allergen') return allergens.map(({ id, displayName }) => ({ id, optionText: displayName }))
  if (type === 'store') return stores.map(({ id, name }) => ({ id, optionText: name }))
  return options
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
        const chosen = type === 'allergen' ? allergenIds : (answer?.options.map(option => option.id) ?? [])
        const options = optionsOf(question, state.records).map(option => ({
          ...option,
          isSelected: chosen.includes(String(option.id)),
        }))
        return { id, type, text, columnsNumber, options }
      })
    return succeed(context, { questions, total: questions.length })
  })

  api.post('/profile/onboarding/answer', async context => {
    const { user } = context.var
    const { answers } = await readJson(context, { answers: [sampleAnswer] })
    user.answers = answers
    const allergens = answers.find(({ type }) => type === 'allergen')
    if (allergens) user.allergenIds = allergens.options.map(({ id }) => id)
    return succeed(context, {}, 'Answers saved')
  })
}
