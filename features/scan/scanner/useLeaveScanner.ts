import { useRoute } from '@react-navigation/native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'
import type { ExploreRoutes } from '#/features/explore/routes'

/**
 * Gives a function that leads to the Explore tab, or to the home in it with parameters. A scanner that lies over other
 * screens closes with it.
 */
export const useLeaveScanner = () => {
  const navigation = useAppNavigation<'ScanScreen'>()
  const closeScreen = useCloseScreen()
  const { key } = useRoute()

  return (home?: ExploreRoutes['ExploreHome']) => {
    navigation.navigate('Explore', home && { screen: 'ExploreHome', params: home, pop: true })
    if (navigation.getState().routes[0]?.key !== key) closeScreen()
  }
}
