import { failureText } from './failureText'
import { GENERAL_FAILURE } from './replies'

const NO_CONNECTION = 'No connection. Please try again.'

test.each([
  [new TypeError('Failed to fetch'), NO_CONNECTION],
  [new TypeError('Load failed'), NO_CONNECTION],
  [new TypeError('NetworkError when attempting to fetch resource.'), NO_CONNECTION],
  [new TypeError('Network request timed out'), NO_CONNECTION],
  [new Error('fetch failed: Unable to resolve host "api.example"'), NO_CONNECTION],
  [new Error('The disk is full'), 'The disk is full'],
  [{ status: 'failed', messages: ['Invalid code.'] }, 'Invalid code.'],
  [{ status: 'failed', messages: [] }, GENERAL_FAILURE],
  [{ error: 'unauthorized' }, GENERAL_FAILURE],
  [undefined, GENERAL_FAILURE],
])('%p is told as %p', (failure, text) => {
  expect(failureText(failure)).toBe(text)
})
