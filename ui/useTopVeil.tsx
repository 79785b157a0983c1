import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Fonts } from '#/app/theme'
import { VEIL_FADE, Veil } from './Veil'

/**
 * A veil behind the floating back button of a page, which shows once the page is scrolled. `inset` is the height of
 * the phone's own bar, for pages that reach under it.
 */
export function useTopVeil(inset = 0) {
  const offset = useSharedValue(0)
  const look = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(offset.get() / VEIL_FADE, 0), 1) }))

  return {
    /** For the page's scroll view. */
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      offset.set(nativeEvent.contentOffset.y),
    veil: (
      <Animated.View style={[styles.place, { height: inset + BUTTON_FOOT + VEIL_FADE }, look]}>
        <Veil edge="top" />
      </Animated.View>
    ),
  }
}

/** How far down the floating buttons reach. */
const BUTTON_FOOT = 40 + 10 * Fonts.fontScale

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
})
