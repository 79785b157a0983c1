import type { TovinStatusReview } from '#/app/statuses'

interface Props {
  /** The status to start with. None, or an unknown one, counts as under review. */
  defaultValue?: TovinStatusReview | null
  onSelect: (status: TovinStatusReview) => void
}

/** For staff who decide about a product's status. */
export const ApprovalDropdown = (_props: Props) => null
