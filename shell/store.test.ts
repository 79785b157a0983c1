import * as actionTypes from '#/app/store/actionTypes'
import { migrate, restore } from './persistence'
import { combined, type RootState } from './rootReducer'

test('every action type is a text of its own, but for the toggle that two queues share', () => {
  const { createNetworkActions, REPORTED_ISSUE_MODAL_TOGGLE, ...own } = actionTypes
  const texts = Object.values(own).flatMap(type => (typeof type === 'string' ? type : Object.values(type)))

  expect(new Set(texts).size).toBe(texts.length)
  expect(REPORTED_ISSUE_MODAL_TOGGLE).toBe(own.PENDING_IMAGE_PROPOSAL_MODAL_TOGGLE)
})

test('a stored copy from before the ingredient guide was rebuilt loses its old list', async () => {
  const stored = { ingredients: '[]', questions: '{}', _persist: { version: 0, rehydrated: true } }
  expect(await migrate(stored, 1)).toEqual({ questions: '{}', _persist: { version: 0, rehydrated: true } })
})

test('a restart keeps the slices and forgets what was under way', () => {
  const fresh = combined(undefined, { type: 'start' })
  const verification = { emailVerificationUnlockAt: 5, verificationAttemptCount: 2 }
  const stored: Partial<RootState> = {
    verification,
    questions: { ...fresh.questions, total: 3, isRefreshing: true },
    profile: { ...fresh.profile, isAdmin: true },
  }
  const restored = restore(stored, fresh)

  expect(restored.verification).toEqual(verification)
  expect(restored.questions).toMatchObject({ total: 3, isRefreshing: false })
  expect(restored.profile.isAdmin).toBe(false)
})
