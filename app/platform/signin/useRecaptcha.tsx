import { useRef } from 'react'
import { Recaptcha, type RecaptchaHandle } from './Recaptcha'
import { waitForValidRecaptchaToken } from './recaptchaWait'

/** Hands fresh reCAPTCHA tokens to requests. The screen has to render `recaptcha`, which is invisible. */
export const useRecaptcha = () => {
  const widget = useRef<RecaptchaHandle>(null)
  const token = useRef('')
  const createdAt = useRef(0)

  const refresh = () => widget.current?.refresh()

  const withToken = async (request: (token: string) => Promise<void>) => {
    await waitForValidRecaptchaToken(createdAt, refresh)
    try {
      await request(token.current)
    } finally {
      // The server accepts each token only once.
      createdAt.current = 0
      refresh()
    }
  }

  const keepToken = (value: string, time: number) => {
    token.current = value
    createdAt.current = time
  }

  return { withToken, recaptcha: <Recaptcha ref={widget} onToken={keepToken} /> }
}
