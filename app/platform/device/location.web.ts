import type { Position } from './location'

export type { Position } from './location'

const options = { enableHighAccuracy: false, timeout: 15_000, maximumAge: 10_000 }

export const currentPosition = () =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options)
  })
