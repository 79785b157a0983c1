import { useLayoutEffect, useRef } from 'react'
import { LayoutAnimation, Platform } from 'react-native'
import { isDeepEqual } from './isDeepEqual'

const useAnimateOnChange = (values: unknown[], firstHeld: unknown[]) => {
  const held = useRef(firstHeld)
  useLayoutEffect(() => {
    if (Platform.OS !== 'ios' || isDeepEqual(held.current, values)) return
    LayoutAnimation.easeInEaseOut()
    held.current = values
  })
}

/** Animates the next layout change whenever one of the values differs, the first render included. */
export const useLayoutAnimation = (...values: unknown[]) => useAnimateOnChange(values, [])

export const useLayoutAnimationAfterMount = (...values: unknown[]) => useAnimateOnChange(values, values)
