import { useState } from 'react'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { acceptPolicy, isPolicyAccepted as readConsent } from './policyConsent'

const CONSENT_MISSING = 'To continue, you must agree to the privacy policy and end user license agreement.'

/** One tick for each document that a new user agrees to. */
export interface Consents {
  policy: boolean
  terms: boolean
}

/**
 * The state of the login screen, and the consent without which nobody gets a session. `onConsentMissing` may lead
 * the eye to what is asked for.
 */
export const useLogin = (onConsentMissing: () => void) => {
  const [error, setError] = useState('')
  const [loading, setLoading] = useState(false)
  const [checked, setChecked] = useState<Consents>({ policy: false, terms: false })
  const [policyError, setPolicyError] = useState('')
  /** null until the device has told. */
  const [isPolicyAccepted, setIsPolicyAccepted] = useState<boolean | null>(null)

  useOnComponentDidMount(async () => setIsPolicyAccepted(await readConsent()))

  const ensurePolicyAccepted = async () => {
    if (isPolicyAccepted) return true
    if (!checked.policy || !checked.terms) {
      setPolicyError(CONSENT_MISSING)
      onConsentMissing()
      return false
    }
    await acceptPolicy()
    setPolicyError('')
    return true
  }

  return {
    error,
    setError,
    loading,
    setLoading,
    checked,
    setChecked,
    policyError,
    ensurePolicyAccepted,
    isPolicyAccepted,
  }
}
