import { useRoute } from '@react-navigation/native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'

/** Gives a function that leads to the Explore tab. A scanner that lies over other screens closes with it. */
export const useLeaveScanner = () => {
  const navigation = useAppNavigation<'ScanScreen'>()
  const closeScreen = useCloseScreen()
  const { key } = useRoute()

  return () => {
    navigation.navigate('Explore')
    if (navigation.getState().routes[0]?.key !== key) closeScreen()
  }
}
