import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { GoBackButton } from '#/ui/GoBackButton'
import { getDefaultShadow } from '#/ui/shadow'

/** This near the top, the sheet counts as being there. */
const NEAR = 10

interface Props {
  animatedCallback: SharedValue<number>
  minimize: () => void
}

/** Brings the sheet from the top of the screen back down. */
export function MinimizeButton({ animatedCallback, minimize }: Props) {
  const { top } = useSafeAreaInsets()
  const visibility = useAnimatedStyle(() => {
    const distance = animatedCallback.get()
    return { opacity: 1 - Math.min(distance / NEAR, 1), display: distance > NEAR ? 'none' : 'flex' }
  })
  return (
    <Animated.View style={[styles.place, { top: top + 4 }, visibility]}>
      <GoBackButton onClick={minimize} rotate={270} style={getDefaultShadow()} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 24, zIndex: 100 } })
