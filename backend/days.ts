import type { Context } from 'hono'

export const DAY = 86_400_000

/** Days are counted since 1970, in UTC. */
export const dayOf = (date: number) => Math.floor(date / DAY)

/** Tells whether a moment lies within "start" and "end" of a query. Both days count as a whole. */
export const readDays = ({ req }: Context) => {
  const { start, end } = req.query()
  const first = start ? dayOf(Number(start)) : 0
  const last = end ? dayOf(Number(end)) : Number.POSITIVE_INFINITY
  return (date: number) => dayOf(date) >= first && dayOf(date) <= last
}
