import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Modal as SystemModal,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useIsScreenInFront } from '#/app/navigation/useIsScreenInFront'
import { useCoverScreen } from '#/app/screenCover'
import { Colors } from '#/app/theme'
import { InsideModal, useTurn } from './modalTurn'

const MOTION = 250

/** The app's lock decides which of them count. Without them iOS turns the screen upright for each modal. */
const orientations: ComponentProps<typeof SystemModal>['supportedOrientations'] = ['portrait', 'landscape']

/** Ignores keys while something closes: in a browser, the pressed button still has the focus. */
export const withoutKeys = {
  onKeyDownCapture: (event: { preventDefault: () => void }) => event.preventDefault(),
}

interface Props {
  isVisible: boolean
  /** Stays over the screen that a tapped push message opens: hiding would lose what people have typed or moved. */
  holdsWork?: boolean
  /** Called when the modal starts to appear. */
  onWillShow?: () => void
  /** Called when the modal has appeared. */
  onShow?: () => void
  /** Called when the modal has gone: the next modal, alert or picker may come. */
  onHide?: () => void
  onBackdropPress?: () => void
  /** Called by the back key, or Escape in the browser. */
  onBackPress?: () => void
  animation?: 'none' | 'fade' | 'zoom' | 'slide'
  backdropColor?: string
  /** Style of the area around the content: the whole screen, centred, with some space at its sides. */
  style?: StyleProp<ViewStyle>
  /** Names the dialog for screen readers. */
  accessibilityLabel?: string
  children?: ReactNode
}

/**
 * Covers the screen until its owner hides it: backdrop and back key only call their handlers. Takes no
 * presses while it closes, as people have made their choice.
 */
export function Modal({
  isVisible: isWanted,
  holdsWork = false,
  onWillShow,
  onShow,
  onHide,
  onBackdropPress,
  onBackPress,
  animation = 'fade',
  backdropColor = Colors.windowTint,
  style,
  accessibilityLabel,
  children,
}: Props) {
  const { height } = useWindowDimensions()
  const isInFront = useIsScreenInFront()
  const isDue = isWanted && (isInFront || holdsWork)
  const [isPresent, setIsPresent] = useState(false)
  const isInUse = isDue || isPresent
  useCoverScreen(isInUse)
  const { hasTurn, onShown, onGone } = useTurn(isInUse)
  const isVisible = isDue && hasTurn
  if (isVisible && !isPresent) setIsPresent(true)

  const starts = useEffectEvent(() => onWillShow?.())
  const ends = useEffectEvent((hasAppeared: boolean) => {
    if (hasAppeared) return onShow?.()
    setIsPresent(false)
    // On iOS the system's modal reports this itself.
    if (Platform.OS !== 'ios') onHide?.()
  })

  const duration = animation === 'none' ? 0 : MOTION
  const shown = useSharedValue(0)
  useEffect(() => {
    if (!isPresent) return
    if (isVisible) starts()
    const finish = () => ends(isVisible)
    const move = withTiming(isVisible ? 1 : 0, { duration }, hasFinished => {
      if (hasFinished) scheduleOnRN(finish)
    })
    shown.set(move)
  }, [isVisible, isPresent, shown, duration])

  const backdropStyle = useAnimatedStyle(() => ({ opacity: shown.get() }))
  const contentStyle = useAnimatedStyle(() => {
    if (animation === 'slide') return { transform: [{ translateY: (1 - shown.get()) * height }] }
    const scale = animation === 'zoom' ? 0.85 + 0.15 * shown.get() : 1
    return { opacity: shown.get(), transform: [{ scale }] }
  })

  const goBack = isVisible ? onBackPress : undefined

  if (!isPresent && Platform.OS !== 'ios') return null
  return (
    <SystemModal
      visible={isPresent}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={orientations}
      onRequestClose={goBack}
      onShow={onShown}
      onDismiss={() => {
        onGone()
        onHide?.()
      }}
      accessibilityLabel={accessibilityLabel}
    >
      <GestureHandlerRootView style={styles.screen}>
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}>
          <View
            style={styles.screen}
            onStartShouldSetResponder={() => true}
            onResponderRelease={isVisible ? onBackdropPress : undefined}
          />
        </Animated.View>
        <Animated.View
          pointerEvents={isVisible ? 'box-none' : 'none'}
          {...(!isVisible && withoutKeys)}
          style={[styles.content, style, contentStyle]}
          onAccessibilityEscape={goBack}
        >
          <InsideModal>{children}</InsideModal>
        </Animated.View>
      </GestureHandlerRootView>
    </SystemModal>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Hidden back faces keep Chromium from darkening the corners of a card.
  content: { flex: 1, justifyContent: 'center', padding: 20, backfaceVisibility: 'hidden' },
})
