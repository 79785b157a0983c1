import { useNavigation } from '@react-navigation/native'
import { failureText } from '#/app/api/failureText'
import { currentSession } from '#/app/api/tokenPair'
import { Toast } from './Toast'

/**
 * Gives a function that runs a save, and shows on its form why it failed: whatever the save throws, a refused
 * reply too. Who has left the screen is told by a toast as well, or would take it for saved. After a sign-out
 * nobody is told.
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
