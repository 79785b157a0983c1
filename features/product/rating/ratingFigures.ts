import type { CatalogProduct } from '#/features/product/catalogProduct'

/** Products with fewer ratings show no average. */
export const FEWEST_SHOWN_RATINGS = 5

/** Halves go up. The inner rounding takes away what binary fractions leave: 4.35 * 10 is a little below 43.5. */
export const toOneDecimal = (value: number) => Math.round(Number((value * 10).toFixed(6))) / 10

/** What the app shows of all ratings of a product. */
export interface RatingFigures {
  average: number
  count: number
}

/**
 * The figures of a product after its user has rated it, or removed the rating, since it was loaded. Always
 * calculated from the loaded product, so that any number of changes ends right.
 */
export const figuresWith = (
  {
    rating,
    totalRatings,
    personalRating,
  }: Pick<CatalogProduct, 'rating' | 'totalRatings' | 'personalRating'>,
  ownRating?: number,
): RatingFigures => {
  const isCounted = typeof personalRating === 'number'
  const othersCount = isCounted ? totalRatings - 1 : totalRatings
  const othersSum = totalRatings * rating - (isCounted ? personalRating : 0)

  const count = ownRating === undefined ? othersCount : othersCount + 1
  const average = count > 0 ? toOneDecimal((othersSum + (ownRating ?? 0)) / count) : 0
  return { average, count }
}

/** 12345 as "12.3K". */
export const formatTotalRatings = (count: number) => {
  if (count < 1000) return String(count)
  if (count < 100_000) return `${toOneDecimal(count / 1000)}K`
  if (count < 1_000_000) return `${Math.round(count / 1000)}K`
  return `${toOneDecimal(count / 1_000_000)}M`
}
