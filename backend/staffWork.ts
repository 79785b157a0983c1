import { dayOf } from './days'
import type { Records } from './records/createRecords'
import type { User } from './records/types'

/** What is counted of the work of staff. */
export const workCounters = [
  'totalCustomerPhotosCount',
  'totalEditItemsCount',
  'totalImageProposalsCount',
  'totalCustomerProductsCount',
  'totalPriorityItemsForEditingCount',
  'totalQuestionableCount',
  'totalPendingReviewCount',
  'totalNotTaItemsWithOneIngredientCount',
  'totalTaItemsWithBadIngredientsCount',
  'totalNotTaItemsWithNoBadIngredientsCount',
  'totalReportedIssuesCount',
  'totalMinutesOnlineCount',
] as const

type WorkCounter = (typeof workCounters)[number]

/** What one of the staff has done on one day. */
export interface WorkDay {
  /** Any moment of that day. */
  date: number
  userId: number
  counts: Partial<Record<WorkCounter, number>>
}

export const countWork = ({ workDays }: Records, { id }: User, counter: WorkCounter) => {
  const date = Date.now()
  let today = workDays.find(known => dayOf(known.date) === dayOf(date) && known.userId === id)
  if (!today) {
    today = { date, userId: id, counts: {} }
    workDays.push(today)
  }
  today.counts[counter] = (today.counts[counter] ?? 0) + 1
}

/** The counter for each list that decisions come from. Checks of other people's work are not counted. */
const countersByList: Record<string, WorkCounter> = {
  ImageProposals: 'totalImageProposalsCount',
  Questionable: 'totalQuestionableCount',
  ReportedIssue: 'totalReportedIssuesCount',
  PendingReviewAdmin: 'totalPendingReviewCount',
  PendingCustomerProducts: 'totalCustomerProductsCount',
  PriorityItemsForEditing: 'totalPriorityItemsForEditingCount',
  NotTaItemsWithOneIngredient: 'totalNotTaItemsWithOneIngredientCount',
  TaItemsWithBadIngredients: 'totalTaItemsWithBadIngredientsCount',
  NotTaItemsWithNoBadIngredients: 'totalNotTaItemsWithNoBadIngredientsCount',
}

export const countDecision = (records: Records, user: User, list: unknown) => {
  const counter = countersByList[String(list)]
  if (counter) countWork(records, user, counter)
}
