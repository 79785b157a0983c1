import { AsYouType, type MetadataJson, parsePhoneNumberFromString } from 'libphonenumber-js/core/es6'
import { type CountryCode, countries } from './countries'
import phoneNumberRules from './phoneNumberRules.json'

const rules = phoneNumberRules as unknown as MetadataJson

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** Groups the digits for reading. A number that comes without its dial code gets the North American one. */
export function formatPhoneNumber(text: string) {
  const digits = digitsOf(text)
  const hasPlus = text.trim().startsWith('+')
  if (!digits) return hasPlus ? '+' : ''
  return new AsYouType(undefined, rules).input(
    hasPlus || digits.startsWith('1') ? `+${digits}` : `+1${digits}`,
  )
}

/** The number as it is sent and stored: a plus and digits. */
export const plainPhoneNumber = (text: string) => formatPhoneNumber(text).replace(/[^+\d]/g, '')

/** The country of a number's area code; the United States until an area code says otherwise. */
export function countryOfPhoneNumber(text: string): CountryCode {
  const [, areaCode] = /^\+1(\d{3})/.exec(plainPhoneNumber(text)) ?? []
  const country = countries.find(({ areaCodes }) => areaCode && areaCodes?.includes(areaCode))
  return country?.iso2 ?? 'us'
}

export function isNorthAmericanPhoneNumber(text: string) {
  const number = parsePhoneNumberFromString(text, 'US', rules)
  return number?.isValid() === true && (number.country === 'US' || number.country === 'CA')
}
