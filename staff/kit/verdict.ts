import { TovinStatusReview } from '#/app/statuses'

/** Whether shoppers are advised to buy a product of that status; nothing before anybody has judged it. */
export const getStatus = (approvalStatus?: string | null) => {
  if (approvalStatus === TovinStatusReview.notDudovAdizivad) return false
  const { isApproved, almostApproved } = TovinStatusReview
  return approvalStatus === isApproved || approvalStatus === almostApproved || undefined
}
