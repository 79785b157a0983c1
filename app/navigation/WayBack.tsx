import { useNavigation, useRoute } from '@react-navigation/native'
import { createContext, use } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { GoBackButton } from '#/ui/GoBackButton'

/** Whether the navigator draws a header over the screen, which holds the way back then. */
export const HeaderContext = createContext(false)

/** For screens that know nothing of where they stand: a way back wherever the stack has one. */
export function WayBack() {
  const hasHeader = use(HeaderContext)
  const stack = useNavigation().getState()
  const { key, name } = useRoute()
  // The scanner has no tab bar either.
  const isStart = stack?.routes[0]?.key === key && name !== 'ScanScreen'

  return !hasHeader && !isStart && <GoBackButton style={styles.button} />
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, borderColor: Colors.primaryBorder },
})
