import { TovinStatusReview } from '#/app/statuses'
import { DAY } from '#/backend/days'
import { type WorkDay, workCounters } from '#/backend/staffWork'
import type { Product } from './types'

/** Plain and promoted data entry, and one who is an admin too. */
const staffIds = [200201, 200202, 200206, 200201]
const approverIds = [200202, 200206]

const PRODUCTS_A_DAY = 10

const createDeed = (index: number) => ({
  userId: staffIds[index % staffIds.length] ?? 0,
  date: Date.now() - Math.floor(index / PRODUCTS_A_DAY) * DAY - index,
})

/** What data entry has completed today and on the days before. */
export const noteDataEntry = (products: Product[]) => {
  const completed = products.filter((_, index) => index % 23 === 4)
  for (const [index, product] of completed.entries()) {
    const deed = createDeed(index)
    product.edits = [deed]
    if (!approverIds.includes(deed.userId)) continue
    product.approverId = deed.userId
    product.isJudgedByIngredients = false
    if (product.approvalStatus === TovinStatusReview.isApproved) product.approval = deed
  }
}

/** What data entry has made of shoppers' photos, and what still waits for its review. */
export const noteCreations = (newProducts: Product[]) => {
  const created = newProducts.filter(({ approvalStatus }) => approvalStatus === TovinStatusReview.underReview)
  for (const [index, product] of created.slice(0, 27).entries()) product.creation = createDeed(index)
}

const WORK_DAYS = 60

/** How much each of the staff has done today and on the days before. */
export const createWorkDays = (): WorkDay[] =>
  Array.from({ length: WORK_DAYS }, (_, age) =>
    [...new Set(staffIds)].map((userId, place) => ({
      date: Date.now() - age * DAY,
      userId,
      counts: {
        ...Object.fromEntries(
          workCounters.map((counter, index) => [counter, (age * 5 + index * 3 + place * 7) % 11]),
        ),
        totalMinutesOnlineCount: 180 + ((age * 47 + place * 83) % 240),
      },
    })),
  ).flat()
