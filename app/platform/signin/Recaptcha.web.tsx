export { LocalRecaptcha as Recaptcha } from './LocalRecaptcha'
export type { RecaptchaHandle, RecaptchaProps } from './Recaptcha'
