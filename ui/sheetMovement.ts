import {
  type GestureEventHandlerCallbackType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet'
import { Easing, useAnimatedReaction, useSharedValue } from 'react-native-reanimated'

/** The library's own goes on for half a second after the sheet is out of view, and takes the presses of that time. */
export const sheetMotion = { duration: 350, easing: Easing.bezier(0.25, 0.1, 0.25, 1) }

/**
 * Lets fingers move a bottom sheet until it closes. The library never reports the close of a sheet that is held up on its
 * way out, or let go when it is out already: it would lie below the window for good, and the page with it.
 */
export function useSheetGestures() {
  const { animatedAnimationState, animatedDetentsState, animatedPosition } = useBottomSheetInternal()
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault()
  /** A finger may stay longer than the sheet takes to close. */
  const isHeld = useSharedValue(false)
  useAnimatedReaction(
    () => animatedAnimationState.get().nextIndex === -1,
    isClosing => {
      if (isClosing) isHeld.set(false)
    },
  )

  const whileHeld =
    (handle: GestureEventHandlerCallbackType): GestureEventHandlerCallbackType =>
    (source, event) => {
      'worklet'
      if (isHeld.get() && animatedAnimationState.get().nextIndex !== -1) handle(source, event)
    }

  return {
    handleOnStart: (source, event) => {
      'worklet'
      const isClosing = animatedAnimationState.get().nextIndex === -1
      isHeld.set(!isClosing)
      if (!isClosing) handleOnStart(source, event)
    },
    handleOnChange: whileHeld((source, event) => {
      'worklet'
      handleOnChange(source, event)
      // At the very end it would have no way left to close.
      const { closedDetentPosition } = animatedDetentsState.get()
      if (animatedPosition.get() === closedDetentPosition) animatedPosition.set(closedDetentPosition - 1)
    }),
    handleOnEnd: whileHeld(handleOnEnd),
    handleOnFinalize,
  } satisfies ReturnType<typeof useGestureEventsHandlersDefault>
}
