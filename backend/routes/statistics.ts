import { TovinStatusReview } from '#/app/statuses'
import { change } from '#/backend/changes'
import { readDays } from '#/backend/days'
import { contentsOf } from '#/backend/products'
import type { Product, User } from '#/backend/records/types'
import { usernameOf } from '#/backend/records/users'
import { type ApiRoutes, succeed } from '#/backend/replies'
import { isUnderReview } from '#/backend/reviewQueues'
import { countWork, workCounters } from '#/backend/staffWork'
import type { State } from '#/backend/state'

const hasStatus =
  (status: TovinStatusReview) =>
  ({ approvalStatus }: Product) =>
    approvalStatus === status
const isApproved = hasStatus(TovinStatusReview.isApproved)
const isAlmostApproved = hasStatus(TovinStatusReview.almostApproved)
const isNotApproved = hasStatus(TovinStatusReview.notDudovAdizivad)

const lacksContents = (product: Product) => contentsOf(product) === ''
const lacksPhoto = ({ photo }: Product) => photo === ''
const lacksIngredientPhoto = ({ ingredientPhoto }: Product) => ingredientPhoto === ''

/** The shelves that are counted separately. All others hold food and drinks. */
const groupsByShelf: Record<string, string> = {
  '100078': 'supplements',
  '100087': 'household',
  '100081': 'miscellaneous',
  '100080': 'oralHygiene',
  '100086': 'personalCare',
  '100085': 'petFood',
}
const groups = [
  'supplements',
  'foodDrink',
  'household',
  'miscellaneous',
  'oralHygiene',
  'personalCare',
  'petFood',
]
const groupOf = ({ categoryId }: Product) => groupsByShelf[categoryId] ?? 'foodDrink'

const countGroup = (products: Product[]) => ({
  approved: products.filter(isApproved).length,
  notApproved: products.filter(isNotApproved).length,
  underReview: products.filter(isUnderReview).length,
  almostApproved: products.filter(isAlmostApproved).length,
  missingImage: products.filter(lacksPhoto).length,
  missingIngredients: products.filter(lacksContents).length,
  missingIngredientImage: products.filter(lacksIngredientPhoto).length,
})

/** How the app is used, and who of the staff does what. */
export const statisticsRoutes = (api: ApiRoutes, state: State) => {
  api.get('/admin/getStatistics', context => {
    const { products, users } = state.records
    const scanned = products.filter(({ scanCounter }) => scanCounter > 0)
    const withEmail = (deviceType: User['deviceType']) =>
      users.filter(user => user.email && user.deviceType === deviceType)
    const isVerified = ({ isEmailVerified }: User) => isEmailVerified
    return succeed(context, {
      totalPendingApproval: products.filter(isUnderReview).length,
      totalApproved: products.filter(isApproved).length,
      totalAlmostApproved: products.filter(isAlmostApproved).length,
      totalNotApproved: products.filter(isNotApproved).length,
      totalIngredientsNull: products.filter(lacksContents).length,
      totalLargeImageNullIngredientImageNull: products.filter(
        product => lacksPhoto(product) && lacksIngredientPhoto(product),
      ).length,
      totalScan: scanned.length,
      total: products.length,
      totalScanPendingApproval: scanned.filter(isUnderReview).length,
      totalScanIngredientsNull: scanned.filter(lacksContents).length,
      totalScanLargeImageNull: scanned.filter(lacksPhoto).length,
      sumScanCounterGreaterZero: scanned.reduce((sum, { scanCounter }) => sum + scanCounter, 0),
      totalEmailsIos: withEmail('ios').length,
      totalEmailsAndroid: withEmail('android').length,
      totalVerificationsIos: withEmail('ios').filter(isVerified).length,
      totalVerificationsAndroid: withEmail('android').filter(isVerified).length,
      categoryStatistics: Object.fromEntries(
        groups.map(group => [group, countGroup(products.filter(product => groupOf(product) === group))]),
      ),
    })
  })

  api.get('/admin/getScansInDateRange', context => {
    const isOnDays = readDays(context)
    const total = state.records.scans
      .filter(({ date }) => isOnDays(date))
      .reduce((sum, { count }) => sum + count, 0)
    return succeed(context, { total })
  })

  for (const role of ['admin', 'manager'])
    api.get(`/${role}/getTrackingInfo`, context => {
      const { users, workDays } = state.records
      const isOnDays = readDays(context)
      const wanted = workDays.filter(({ date }) => isOnDays(date))
      const trackingInfo = users.flatMap(user => {
        const days = wanted.filter(({ userId }) => userId === user.id)
        const sums = workCounters.map(counter => [
          counter,
          days.reduce((sum, { counts }) => sum + (counts[counter] ?? 0), 0),
        ])
        return days.length > 0
          ? [{ email: user.email, username: usernameOf(user), ...Object.fromEntries(sums) }]
          : []
      })
      return succeed(context, { trackingInfo })
    })

  /** The app of data entry calls once a minute. */
  api.get(
    '/employee/track',
    change(context => countWork(state.records, context.var.user, 'totalMinutesOnlineCount')),
  )
}
