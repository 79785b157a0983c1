import { ToastHost } from './toast'

/** Draws what plain functions show (toasts, alerts) where the system does not. Mounted once, by the root component. */
export function PlatformHosts() {
  return <ToastHost />
}
