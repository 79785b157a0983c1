import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackdropGradient } from '#/app/theme/BackdropGradient'
import type { BackdropGradientEnum } from '#/app/theme/Colors'

interface Props {
  children?: ReactNode
  /** Wins over `backdropGradient`. */
  approvalStatus?: string
  type?: string
  backdropGradient?: BackdropGradientEnum
  containerStyle?: StyleProp<ViewStyle>
  gradientStyle?: StyleProp<ViewStyle>
  isSafeTopEdge?: boolean
  /** Scroll offset of a carousel in the section. Scrolling it takes away the band's round corners. */
  scrollX?: SharedValue<number>
}

/** Lays a section over a short coloured band. */
export function BackdropGradientWrapper({
  children,
  approvalStatus,
  type,
  backdropGradient,
  containerStyle,
  gradientStyle,
  isSafeTopEdge = false,
  scrollX,
}: Props) {
  const { top } = useSafeAreaInsets()
  const corners = useAnimatedStyle(() => {
    const radius = interpolate(scrollX?.get() ?? 0, [0, 100], [20, 0], Extrapolation.CLAMP)
    return { borderTopLeftRadius: radius, borderTopRightRadius: radius }
  })

  return (
    <View style={[styles.container, containerStyle]}>
      <Animated.View style={[styles.band, gradientStyle, corners]}>
        <BackdropGradient
          backdropGradient={backdropGradient}
          approvalStatus={approvalStatus}
          type={type}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <View style={{ paddingTop: isSafeTopEdge ? top : 0 }}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { paddingTop: 16, paddingHorizontal: 24, paddingBottom: 12 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 106, overflow: 'hidden' },
})
