import type { AlertButton } from './alert'
import { openBrowserDialog } from './BrowserDialogs'

export type { AlertButton } from './alert'

export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void =>
  openBrowserDialog({ title, message, buttons })
