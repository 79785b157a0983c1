import { BrowserDialogs } from './BrowserDialogs'
import { ToastHost } from './toast'

export function PlatformHosts() {
  return (
    <>
      <BrowserDialogs />
      <ToastHost />
    </>
  )
}
