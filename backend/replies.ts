import type { Context, Hono } from 'hono'
import type { User } from './records/types'

/** What every route of the API finds in its context. */
export interface Api {
  Variables: { user: User }
}

export type ApiRoutes = Hono<Api>

export const succeed = (context: Context, data: object = {}, message = 'OK') =>
  context.json({ status: 'success', messages: [message], ...data })

/** A refusal that the app shows to its user; it comes with status 200. */
export const refuse = (context: Context, message: string) =>
  context.json({ status: 'failed', messages: [message] })

export interface Page {
  size: number
  page: number
}

/** The page that a list request asks for. */
export const readPage = (context: Context, usualSize: number): Page => ({
  size: Number(context.req.query('size')) || usualSize,
  page: Number(context.req.query('page')) || 0,
})

export const takePage = <Item>(items: Item[], { size, page }: Page) =>
  items.slice(page * size, (page + 1) * size)
