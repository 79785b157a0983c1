import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useBasicNavigationScreen } from '#/app/navigation/startRoute'
import { Colors, Metrics } from '#/app/theme'
import { WelcomeLogo } from '#/ui/icons/WelcomeLogo'

const LOGO_SIZE = Metrics.screenWidth - 140

/** The logo, for as long as the start route is being decided. */
export function SplashScreen() {
  useBasicNavigationScreen()
  return (
    <LinearGradient
      colors={[Colors.white, Colors.blueAccent, Colors.accent]}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={styles.screen}
    >
      <SafeAreaView style={styles.centre}>
        <WelcomeLogo width={LOGO_SIZE} height={LOGO_SIZE} />
      </SafeAreaView>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
