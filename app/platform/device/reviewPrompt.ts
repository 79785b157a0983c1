import { requestReview as ask, isAvailableAsync } from 'expo-store-review'

export const isReviewAvailable = (): Promise<boolean> => isAvailableAsync()

/** The system does not tell whether people left a review: a prompt without a failure counts as yes. */
export const requestReview = async (): Promise<boolean> => {
  await ask()
  return true
}
