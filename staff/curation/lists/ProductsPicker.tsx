import type { TovinStatusReview } from '#/app/statuses'
import type { Id } from '#/features/lists/records'

export interface PickedProduct {
  id: Id
  name: string
  approvalStatus?: TovinStatusReview | null
}

interface Props {
  isVisible: boolean
  /** Those that the list has already. */
  taken: { id: Id }[]
  onAdd: (products: PickedProduct[]) => void
  onCancel: () => void
}

/** Searches the whole catalogue for products to put on a list. */
export const ProductsPicker = (_props: Props) => null
