import { useEffect, useEffectEvent, useImperativeHandle } from 'react'
import { settings } from '#/app/platform/settings'
import type { RecaptchaProps } from './Recaptcha'

const fetchToken = async (): Promise<string> => {
  const response = await fetch(`${settings.API_URL}/recaptcha/token`)
  const { token } = await response.json()
  return token
}

/** Replaces the vendor's page: the local backend issues the tokens that it checks. */
export function LocalRecaptcha({ ref, onToken }: RecaptchaProps) {
  const refresh = () => {
    fetchToken().then(
      token => onToken(token, Date.now()),
      () => {},
    )
  }
  useImperativeHandle(ref, () => ({ refresh }))

  const start = useEffectEvent(refresh)
  useEffect(() => start(), [])
  return null
}
