import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'

/** Over this length the veil goes from solid to nothing. */
export const VEIL_FADE = 16

interface Props {
  /** The edge of the screen at which it is solid. */
  edge: 'top' | 'bottom'
}

/** Fills the area around a floating button with white, so that no text shows beside it. */
export const Veil = ({ edge }: Props) => (
  <View style={[styles.veil, edge === 'top' && styles.upsideDown]}>
    <LinearGradient colors={[CLEAR, Colors.white]} style={styles.fade} />
    <View style={styles.solid} />
  </View>
)

/** Colors.transparent is a black one, which would fade through grey. */
const CLEAR = 'rgba(255, 255, 255, 0)'

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  upsideDown: { transform: [{ scaleY: -1 }] },
  fade: { height: VEIL_FADE },
  solid: { flex: 1, backgroundColor: Colors.white },
})
