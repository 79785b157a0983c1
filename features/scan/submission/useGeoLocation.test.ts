import { isSupported } from './useGeoLocation'

test.each([
  ['Toronto', 43.65, -79.38, true],
  ['the southern edge', 24.396308, -81, true],
  ['London', 51.51, -0.13, false],
  ['Mexico City', 19.43, -99.13, false],
])('photos from %s', (_place, latitude, longitude, expected) => {
  expect(isSupported({ latitude, longitude })).toBe(expected)
})
