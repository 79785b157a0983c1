import { useNavigation, useRoute } from '@react-navigation/native'
import { createContext, type ReactNode, use } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { GoBackButton } from '#/ui/GoBackButton'

/** Whether the navigator draws a header over the screen. That header then has the back button. */
export const HeaderContext = createContext(false)

const useHasWayBack = () => {
  const navigator = useNavigation().getState()
  const { key, name } = useRoute()
  const isOnTop = navigator?.type === 'stack' && navigator.routes[0]?.key !== key
  // The scanner's tab has no tab bar, so it needs a back button.
  return isOnTop || name === 'Scan' || name === 'ScanScreen'
}

/** A screen around a loader or an error message, with a back button wherever there is a way back. */
export function PlainScreen({ children }: { children: ReactNode }) {
  const hasHeader = use(HeaderContext)
  const hasWayBack = useHasWayBack()
  return (
    <BaseStyle isSafeArea style={styles.screen}>
      {hasWayBack && !hasHeader && <GoBackButton style={styles.back} />}
      {children}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { gap: 8 },
  back: { borderWidth: 1, borderColor: Colors.primaryBorder },
})
