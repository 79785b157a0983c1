import { apiClient, getAppState } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { type ServerReply, succeeded } from '#/app/api/replies'
import { currentSession } from '#/app/api/tokenPair'
import { storage } from '#/app/platform/storage'
import { Toast } from '#/ui/Toast'

const QUESTION_TYPES = { CUSTOM: 'custom', ALLERGEN: 'allergen', STORE: 'store' } as const
export type QuestionType = (typeof QUESTION_TYPES)[keyof typeof QUESTION_TYPES]

/** The options that somebody chose for one question of the quiz. */
export interface OnboardingAnswer {
  id: number | string
  type: QuestionType
  options: { id: string }[]
}

const ANSWERS = '@onBoardingAnswers'
/** The profile that the answers belong to. Absent until they were first posted. */
const OWNER = '@onBoardingAnswers_profile_id'
const REMINDER = '@quiz_timer'

const MONTH = 30 * 24 * 60 * 60 * 1000

const getProfileId = () => String(getAppState().auth.profile_id)

/** Keeps new answers for the next user who signs in. */
export const storeAnswers = async (answers: string) => {
  await storage.remove(OWNER)
  await storage.set(ANSWERS, answers)
  await storage.remove(REMINDER)
}

/** Asks again in a month. */
export const snoozeQuiz = () => storage.set(REMINDER, String(Date.now() + MONTH))

/** Stores the answers, which are JSON text, and sends them as those of the signed-in user. */
export const postAnswers = async (answers?: string | null, onSuccess?: () => void) => {
  if (!answers) return
  const session = currentSession()
  const tell = (failure: string) => {
    if (session === currentSession()) Toast(`${failure}. Please retake the Quiz in My Profile later`)
  }
  try {
    await storeAnswers(answers)
    await storage.set(OWNER, getProfileId())
    const json = { answers: JSON.parse(answers) }
    const reply = await apiClient.call<ServerReply>(endpointSchema.profile['onboarding/answer'], { json })
    if (succeeded(reply)) onSuccess?.()
    else tell('Failed to submit your answers')
  } catch {
    tell('Error sending your answers')
  }
}

/** For every sign-in with an account: sends the stored answers, unless they are somebody else's. */
export const postStoredAnswers = async (onSuccess: () => void) => {
  const owner = await storage.get(OWNER)
  if (owner === null || owner === getProfileId()) await postAnswers(await storage.get(ANSWERS), onSuccess)
}

/** The ids of the stores that a guest shops at. Answers of an account are nobody else's. */
export const getFavoriteStoresFromStorage = async (): Promise<string[]> => {
  if ((await storage.get(OWNER)) !== null) return []
  const answers: OnboardingAnswer[] = JSON.parse((await storage.get(ANSWERS)) ?? '[]')
  return answers.find(({ type }) => type === QUESTION_TYPES.STORE)?.options.map(({ id }) => id) ?? []
}
