import type { NavigationProp } from '@react-navigation/native'

/** Returns to the home screen that is there, or opens it. */
export const openHome = (navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>) =>
  // A record of its own for each call: navigators follow the same one only once.
  navigation.navigate(
    'App',
    { screen: 'Explore', params: { screen: 'ExploreHome', pop: true } },
    { pop: true },
  )
