import { emailRegex } from './emailRegex'
import { nameFault } from './nameFault'
import { passwordFaults } from './passwordFaults'
import { countryOfPhoneNumber, formatPhoneNumber, isNorthAmericanPhoneNumber } from './phoneNumber'
import { isZipCodeOf } from './zipCode'

test.each([
  ['', 'Please specify first name'],
  ['A', 'First name must be at least 2 characters'],
  ['   ', 'First name must be at least 2 characters'],
  [' Al', undefined],
])('the first name %p: %p', (name, fault) => {
  expect(nameFault('First name', name)).toBe(fault)
})

const missing = 'Please specify password'
const short = 'Password should contain at least 3 symbols'
const unconfirmed = 'Please confirm password'
const mismatch = "Passwords don't match"

test.each([
  ['', '', missing, unconfirmed],
  ['', 'abc', missing, mismatch],
  ['abc', '', mismatch, unconfirmed],
  ['ab', 'ab', short, undefined],
  ['ab', 'abc', short, mismatch],
  ['abc', 'abc ', mismatch, mismatch],
  ['abc', 'ABC', mismatch, mismatch],
  ['   ', '   ', undefined, undefined],
])('the password %p confirmed by %p', (typed, confirmed, password, confirmPassword) => {
  expect(passwordFaults(typed, confirmed)).toEqual({ password, confirmPassword })
})

test.each([
  ['90210', 'us'],
  ['90210-1234', 'us'],
  ['902101234', undefined],
  ['9021', undefined],
  ['90210-123', undefined],
  ['90210 1234', undefined],
  [' 90210', undefined],
  ['A1B 2C3', 'ca'],
  ['a1b2c3', 'ca'],
  ['A1B   2C3', 'ca'],
  ['A1W 2W3', 'ca'],
  ['W1A 2B3', undefined],
  ['A1D 2B3', undefined],
  ['A1B 2C3 ', undefined],
])('the postal code %p belongs to %p', (code, country) => {
  expect((['us', 'ca'] as const).find(candidate => isZipCodeOf(candidate, code))).toBe(country)
})

test.each([
  ['+12015550123', true],
  ['2015550123', true],
  ['(416) 555-0123', true],
  ['+1 416 555 0123', true],
  ['+1201555', false],
  ['+442079460958', false],
  ['+18765551234', false],
  ['+1', false],
  ['call me', false],
])('the phone number %p can be reached in the United States or Canada: %p', (number, isValid) => {
  expect(isNorthAmericanPhoneNumber(number)).toBe(isValid)
})

test.each([
  ['2', '+1 2', 'us'],
  ['(201) 555-0123', '+1 201 555 0123', 'us'],
  ['14165550123', '+1 416 555 0123', 'ca'],
  ['+442079460958', '+442079460958', 'us'],
  ['+', '+', 'us'],
  ['', '', 'us'],
])('typing the phone number %p shows %p and the flag %p', (typed, shown, country) => {
  expect(formatPhoneNumber(typed)).toBe(shown)
  expect(countryOfPhoneNumber(typed)).toBe(country)
})

test.each([
  ['ann@example.com', true],
  ['Ann.Field@mail.example.co', true],
  ['"ann field"@example.com', true],
  ['ann', false],
  ['ann@example', false],
  ['ann@example.c', false],
  ['ann.@example.com', false],
  ['ann..field@example.com', false],
  [' ann@example.com', false],
  ['ann@example..com', false],
])('the e-mail address %p is valid: %p', (address, isValid) => {
  expect(emailRegex.test(address)).toBe(isValid)
})
