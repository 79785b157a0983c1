import type { SharedValue } from 'react-native-reanimated'

/** The dimmed surroundings of the frame, over the camera's picture. */
export function ScannerFrameOverlay() {
  return null
}

interface SensorProps {
  /** The top edge of the sheet that is up. */
  animatedCallback: SharedValue<number>
}

/** The pulsing frame. It moves up with the camera when a sheet rises. */
export function AnimatedScannerSensor(_props: SensorProps) {
  return null
}
