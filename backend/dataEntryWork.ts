import type { Context } from 'hono'
import { UserRoles } from '#/app/statuses'
import { readDays } from './days'
import type { Records } from './records/createRecords'
import type { Deed, Product, User } from './records/types'
import { usernameOf } from './records/users'
import type { Api } from './replies'
import { describeQueue } from './reviewQueues'

const isDataEntry = ({ roles }: User) =>
  roles.includes(UserRoles.dataEntry) || roles.includes(UserRoles.promotedDataEntry)

/** What somebody has done to a product, the latest first. */
type ReadDeeds = (product: Product) => Deed[]

/** The products that data entry, or one person of it, has worked on in the queried days, latest first. */
export const listByDeed = (context: Context<Api>, records: Records, deedsOf: ReadDeeds) => {
  const wantedId = context.req.query('dataEntryProfileId')
  const isOnDays = readDays(context)
  const doerIds = records.users
    .filter(user => isDataEntry(user) && (!wantedId || String(user.id) === wantedId))
    .map(({ id }) => id)
  const done = records.products
    .flatMap(product => {
      const first = deedsOf(product).findLast(
        ({ userId, date }) => doerIds.includes(userId) && isOnDays(date),
      )
      return first ? [{ product, date: first.date }] : []
    })
    .toSorted((one, other) => other.date - one.date)
  return describeQueue(
    context,
    records,
    done.map(({ product }) => product),
  )
}

/** The people by whom such a list can be filtered. */
export const describeDoers = ({ users, products }: Records, deedsOf: ReadDeeds) => {
  const doerIds = new Set(products.flatMap(deedsOf).map(({ userId }) => userId))
  return {
    users: users
      .filter(user => isDataEntry(user) && doerIds.has(user.id))
      .map(user => ({
        id: user.id,
        email: user.email,
        firstname: user.firstname,
        lastname: user.lastname,
        username: usernameOf(user),
      })),
  }
}
