import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import Animated, {
  type CSSAnimationProperties,
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { Colors, Fonts } from '#/app/theme'
import { INITIAL_POSITION_FROM_BOTTOM, WINDOW_HEIGHT } from '#/features/scan/scanner/layout'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Text } from '#/ui/Text'

/** This much of the label stays behind the sheet. */
const HIDDEN = 10
const HEIGHT = 80
const GROWN_HEIGHT = 250

/** Grows out of the sheet's upper edge, five times, to say that there is more below. */
export function LearnMoreLabel({ animatedCallback }: { animatedCallback: SharedValue<number> }) {
  const place = useAnimatedStyle(() => {
    const sheetHeight = WINDOW_HEIGHT - animatedCallback.get()
    const heights = [0, INITIAL_POSITION_FROM_BOTTOM]
    const offsets = [0, HIDDEN - INITIAL_POSITION_FROM_BOTTOM]
    return {
      transform: [{ translateY: interpolate(sheetHeight, heights, offsets, Extrapolation.CLAMP) }],
    }
  })
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.place, place]}>
      <Animated.View style={[styles.label, growth]}>
        <LinearGradient colors={Colors.gradientPrimary} style={styles.content}>
          <LearnMoreIcon />
          <Text maxFontSizeMultiplier={1} style={styles.text}>
            Learn More
          </Text>
        </LinearGradient>
      </Animated.View>
    </Animated.View>
  )
}

const growth: CSSAnimationProperties = {
  animationName: {
    '0%': { opacity: 0, height: HEIGHT },
    '37%': { opacity: 1, height: HEIGHT },
    '73%': { opacity: 1, height: HEIGHT },
    '83%': { opacity: 1, height: 0.5 * (HEIGHT + GROWN_HEIGHT) },
    '92%': { opacity: 0.5, height: GROWN_HEIGHT },
    '100%': { opacity: 0, height: GROWN_HEIGHT },
  },
  animationDelay: '500ms',
  animationDuration: '1700ms',
  animationIterationCount: 5,
  animationTimingFunction: 'linear',
}

const LearnMoreIcon = makeIcon({
  width: 32,
  height: 32,
  viewBox: '0 0 32 32',
  color: 'white',
  lines: ['M7 16L16 7L25 16', 'M7 25L16 16L25 25'],
  lineWidth: 3,
})

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  label: {
    width: 100,
    height: HEIGHT,
    overflow: 'hidden',
    borderTopLeftRadius: 50,
    borderTopRightRadius: 50,
    opacity: 0,
  },
  content: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 10 },
  text: { color: Colors.white, fontSize: Fonts.size.medium, textAlign: 'center' },
})
