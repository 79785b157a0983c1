/** Asks to accept the privacy policy when it has changed. */
export function PrivacyPolicyModal() {
  return null
}
