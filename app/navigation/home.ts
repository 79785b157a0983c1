import type { NavigationProp } from '@react-navigation/native'

/** Returns to the home screen that is there, or opens it. */
export const openHome = (navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>) =>
  // A new object for each call: navigators ignore one that they have followed before.
  navigation.navigate(
    'App',
    { screen: 'Explore', params: { screen: 'ExploreHome', pop: true } },
    { pop: true },
  )
