import { useNavigation } from '@react-navigation/native'
import { failureText } from '#/app/api/failureText'
import { currentSession } from '#/app/api/tokenPair'
import { Toast } from './Toast'

/**
 * Gives a function that runs a save and shows on its form why it failed, also when the server refused it.
 * People who have left the screen get a toast as well, or they would believe it saved. After a sign-out
 * nothing shows.
 */
export const useTellFailure = (showOnForm: (text?: string) => void) => {
  const navigation = useNavigation()

  return async (save: () => Promise<void>) => {
    const session = currentSession()
    showOnForm(undefined)
    try {
      await save()
    } catch (failure) {
      if (session !== currentSession()) return
      const text = failureText(failure)
      showOnForm(text)
      if (!navigation.isFocused()) Toast(`Not saved: ${text}`, { size: 'long' })
    }
  }
}
