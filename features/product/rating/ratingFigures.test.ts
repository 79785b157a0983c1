import { figuresWith, formatTotalRatings } from './ratingFigures'

test.each([
  // Loaded: average, count, own rating. Then the own rating now, and what is shown.
  [4, 10, undefined, 1, { average: 3.7, count: 11 }],
  [4, 10, undefined, undefined, { average: 4, count: 10 }],
  [4, 10, null, 4, { average: 4, count: 11 }],
  [4, 10, 5, 3, { average: 3.8, count: 10 }],
  [4, 10, 5, undefined, { average: 3.9, count: 9 }],
  [1, 1, 1, undefined, { average: 0, count: 0 }],
  [0, 0, undefined, undefined, { average: 0, count: 0 }],
  [0, 0, undefined, 5, { average: 5, count: 1 }],
  [4.35, 20, undefined, undefined, { average: 4.4, count: 20 }],
])('average %p of %p with own %p, now %p', (rating, totalRatings, personalRating, ownRating, figures) => {
  expect(figuresWith({ rating, totalRatings, personalRating }, ownRating)).toEqual(figures)
})

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1K'],
  [1500, '1.5K'],
  [12_345, '12.3K'],
  [99_960, '100K'],
  [100_500, '101K'],
  [999_500, '1000K'],
  [2_500_000, '2.5M'],
  [3_000_000, '3M'],
])('%p ratings read %s', (count, text) => {
  expect(formatTotalRatings(count)).toBe(text)
})
