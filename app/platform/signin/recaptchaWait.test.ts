import { waitForValidRecaptchaToken } from './recaptchaWait'

const NOW = 1_700_000_000_000

beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

test.each`
  token                       | age        | arrivesAfter | verdict      | refreshes | took
  ${'fresh'}                  | ${114_999} | ${null}      | ${'success'} | ${0}      | ${0}
  ${'just too old'}           | ${115_000} | ${250}       | ${'success'} | ${1}      | ${300}
  ${'none, new one in time'}  | ${null}    | ${2050}      | ${'success'} | ${1}      | ${2100}
  ${'none, new one too late'} | ${null}    | ${2150}      | ${null}      | ${1}      | ${2100}
`('token $token: $verdict after $took ms', async ({ age, arrivesAfter, verdict, refreshes, took }) => {
  const createdAt = { current: age === null ? 0 : NOW - age }
  const refresh = jest.fn(() => {
    setTimeout(() => {
      createdAt.current = Date.now()
    }, arrivesAfter)
  })
  let end = 0
  const wait = waitForValidRecaptchaToken(createdAt, refresh).finally(() => {
    end = Date.now()
  })
  await jest.advanceTimersByTimeAsync(5000)
  expect(await wait).toBe(verdict)
  expect(end - NOW).toBe(took)
  expect(refresh).toHaveBeenCalledTimes(refreshes)
})
