import { ToastAndroid } from 'react-native'
import type { ToastOptions } from './toast'

export type { ToastOptions } from './toast'

export const showToast = (message: string, { duration }: ToastOptions = {}): void =>
  ToastAndroid.show(message, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT)

/** The system draws its toasts itself. */
export const ToastHost = () => null
