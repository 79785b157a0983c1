import { Dimensions } from 'react-native'
import { initialWindowMetrics, type Metrics } from 'react-native-safe-area-context'

/** Browsers keep the page clear of the phone's edges, as long as its viewport tag says nothing of `viewport-fit`. */
const measureWindow = (): Metrics => {
  const { width, height } = Dimensions.get('window')
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
}

/** The window at the start, and how far the system's bars reach into it. */
export const windowMetrics = initialWindowMetrics ?? measureWindow()
