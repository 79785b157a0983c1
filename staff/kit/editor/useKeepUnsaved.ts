import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { type ParamListBase, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

/**
 * While something is unsaved, a press on the lit tab does nothing. It lies right under the form, and would close all
 * screens of the tab.
 */
export const useKeepUnsaved = (isUnsaved: boolean) => {
  const navigation = useNavigation()

  useEffect(() => {
    if (!isUnsaved) return
    const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>()
    return tab?.addListener('tabPress', event => {
      // From another tab, the press leads back to the form.
      if (tab.isFocused()) event.preventDefault()
    })
  }, [isUnsaved, navigation])
}
