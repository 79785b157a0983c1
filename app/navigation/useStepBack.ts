import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/**
 * While it is on, going back calls `goBack` and leaves the screen open, whether by the app's own button or the
 * browser's. Whatever else closes the screen still does, such as a swipe or a sign-out.
 */
export const useStepBack = (isOn: boolean, goBack?: () => void) => {
  const navigation = useNavigation()
  const stepBack = useEffectEvent(() => goBack?.())
  useEffect(() => {
    if (!isOn) return
    return navigation.addListener('beforeRemove', event => {
      if (event.data.action.type !== 'GO_BACK') return
      event.preventDefault()
      stepBack()
    })
  }, [isOn, navigation])
}
