import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { type ParamListBase, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

/**
 * While something is unsaved, a press on the lit tab does nothing. Otherwise it would close all screens of the tab, right
 * under the form.
 */
export const useKeepUnsaved = (isUnsaved: boolean) => {
  const navigation = useNavigation()

  useEffect(() => {
    const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>()
    if (!isUnsaved) return
    return tab?.addListener('tabPress', event => {
      // From another tab, the press leads back to the form.
      if (tab.isFocused()) event.preventDefault()
    })
  }, [isUnsaved, navigation])
}
