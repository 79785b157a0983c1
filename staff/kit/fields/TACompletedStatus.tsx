import type { TovinStatusReview } from '#/app/statuses'

interface Props {
  approvalStatus?: TovinStatusReview | null
  light?: boolean
}

/** The status for staff who only see it. */
export const TACompletedStatus = (_props: Props) => null
