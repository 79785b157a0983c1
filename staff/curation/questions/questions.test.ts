import { startApp, until } from '#/tests/realApp'
import { newAnswer } from './answers'
import { pollBody, pollDraftOf, questionBody, questionDraftOf } from './bodies'
import { onboardingQuestionsRequest, updatePriorityRequest } from './onboardingQuestions'

const sweet = { id: 7, optionText: 'Sweet', isEditable: true, totalVotes: 3 }
const salty = { ...newAnswer(), optionText: 'Salty' }

test.each([
  [undefined, {}],
  [12, { id: 12 }],
])('a poll with the id %s sends its answers in their order', (id, sentId) => {
  const draft = { ...pollDraftOf(), questionText: 'Sweet or salty?', options: [salty, sweet] }
  expect(pollBody(draft, id)).toEqual({
    ...sentId,
    questionText: 'Sweet or salty?',
    type: 'multiple_choice',
    isEnabled: false,
    options: [
      { optionText: 'Salty', priorityOrder: 0 },
      { ...sweet, priorityOrder: 1 },
    ],
  })
})

test('a question of the quiz sends only the answers that staff write', () => {
  const store = { id: 4, optionText: 'Corner & Crate', isEditable: false }
  const draft = { ...questionDraftOf(), options: [store, sweet, salty], columnsNumber: 2 }
  expect(questionBody(draft, { priorityOrder: 10 })).toEqual({
    priorityOrder: 10,
    text: '',
    type: 'custom',
    columnsNumber: '2',
    isEnabled: false,
    options: [{ id: 7, optionText: 'Sweet' }, { optionText: 'Salty' }],
  })
})

test('a further page, asked for twice, comes after the questions as they were dropped', async () => {
  const { store, select, signIn, fault, requests } = startApp()
  const list = () => select(state => state.onboardingQuestions)
  const ids = () => list().onboardingQuestions.map(({ id }) => id)
  await signIn('admin@work.example')
  store.dispatch(onboardingQuestionsRequest({ isInitialFetching: true }))
  await until(() => ids().length === 10)

  const dropped = ids().toReversed()
  store.dispatch(updatePriorityRequest({ ids: dropped }))
  await until(async () => (await requests('/admin/onboarding/priority')).length)
  await fault({ path: '/admin/onboarding', times: 1, drop: true })
  const next = { isMoreFetching: true, page: 1 }
  store.dispatch(onboardingQuestionsRequest(next))
  await until(() => list().errorCounter)
  store.dispatch(onboardingQuestionsRequest(next))
  await until(() => ids().length === 20)
  expect(ids().slice(0, 10)).toEqual(dropped)

  store.dispatch(onboardingQuestionsRequest({ isRefreshing: true }))
  await until(() => ids().length === 10)
  expect(ids()).toEqual(dropped)
})

test('who is no admin is asked nothing of the quiz', async () => {
  const { store, select, signIn, requests } = startApp()
  await signIn('promoted@work.example')
  store.dispatch(onboardingQuestionsRequest({ isInitialFetching: true }))
  await until(() => !select(state => state.onboardingQuestions.isInitialFetching))
  expect(await requests('/admin/onboarding')).toEqual([])
})
