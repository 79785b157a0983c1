import type { Ref } from 'react'
import type { View } from 'react-native'

export interface WheelStep {
  /** By how much it grows. */
  factor: number
  /** Place of the mouse in the area. */
  x: number
  y: number
}

/** For an area that fingers zoom and move. Gives its ref. Phones have no mouse. */
export const useMouseZoom = (_zoom: (step: WheelStep) => void, _isAlone: boolean): Ref<View> => null
