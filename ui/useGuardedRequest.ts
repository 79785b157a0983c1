import { useRef, useState } from 'react'
import { useRecaptcha } from '#/app/platform/useRecaptcha'

/**
 * For buttons whose request the server guards with reCAPTCHA. `send` runs the whole press handler with a fresh
 * token; while one runs, a second press does nothing. The screen draws `recaptcha`, which shows nothing.
 */
export const useGuardedRequest = () => {
  const { withToken, recaptcha } = useRecaptcha()
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)

  const send = async (handlePress: (recaptchaToken: string) => Promise<void>) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await withToken(handlePress)
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }

  return { isBusy, send, recaptcha }
}
