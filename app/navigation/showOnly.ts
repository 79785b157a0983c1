import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { Platform } from 'react-native'
import type { RootRoutes } from './routes'

type Navigator = Pick<NavigationProp<ParamListBase>, 'dispatch'>

/**
 * To be called before screens are removed that nothing may lead back to. In browsers, a history entry without the
 * navigator's mark makes it forget the screens of all earlier entries.
 */
export const forgetHistory = () => {
  if (Platform.OS === 'web') window.history.replaceState(null, '')
}

/** Shows one mode of the app alone, so that nothing leads back to a screen that was open. */
export const showOnly = (navigator: Navigator, name: keyof RootRoutes, params?: object) => {
  forgetHistory()
  navigator.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
