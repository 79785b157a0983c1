import { StackActions, useNavigation, useRoute } from '@react-navigation/native'

/** Gives a function that closes this very screen, even when the user is on another one by then. */
export const useCloseScreen = () => {
  const navigation = useNavigation()
  const { key } = useRoute()

  return () => {
    const stack = navigation.getState()
    if (stack?.routes.some(route => route.key === key))
      navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key })
  }
}
