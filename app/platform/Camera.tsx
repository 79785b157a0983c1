import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type TorchMode = 'on' | 'off'

export interface Photo {
  uri: string
  width: number
  height: number
}

export interface CameraHandle {
  /** What the camera shows. Waits until it shows anything; rejects when it fails or is removed meanwhile. */
  capture: () => Promise<Photo>
}

export interface CameraProps {
  ref?: Ref<CameraHandle>
  torch: TorchMode
  /** How many times larger than the camera's own picture. What lies outside the view is cut off, in photos too. */
  zoom: number
  /** At most every 250 ms while a barcode is in view, with the name of its kind: "ean-13", "ean-8", "upc-a", "upc-e" or "code-128". Without it no codes are looked for. */
  onRead?: (code: string, format: string) => void
  onError?: (error: Error) => void
  style?: StyleProp<ViewStyle>
}

/** The picture of the back camera. It runs as long as it is mounted. */
export function Camera(_props: CameraProps) {
  return null
}
