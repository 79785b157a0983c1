import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useWindowDimensions } from 'react-native'
import { allowTurning, lockToPortrait } from '#/app/platform/orientation'

const ignoreFailure = () => undefined

/** While the screen is in front the phone may be turned. Gives the width that photos have then. */
export const useTurnableScreen = () => {
  useFocusEffect(
    useCallback(() => {
      allowTurning().catch(ignoreFailure)
      return () => {
        lockToPortrait().catch(ignoreFailure)
      }
    }, []),
  )
  return useWindowDimensions().width
}
