import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { CustomHeader } from '#/ui/CustomHeader'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'

/** A screen whose colours fade out below its header. */
export const GradientScreen = ({ title, children }: { title: string; children: ReactNode }) => (
  <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
    <LinearGradient
      colors={[Colors.accent, Colors.blueAccent, Colors.white]}
      locations={[0, 0.12, 0.23]}
      style={StyleSheet.absoluteFill}
    />
    <CustomHeader title={title} style={styles.header} />
    <InternetConnectionModal customWrapperStyles={styles.banner} />
    {children}
  </BaseStyle>
)

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  header: { backgroundColor: Colors.transparent },
  banner: { marginTop: 8, marginBottom: 16 },
})
