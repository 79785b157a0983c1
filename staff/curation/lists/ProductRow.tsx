import type { PickedProduct } from './ProductsPicker'

interface Props {
  product: PickedProduct
  onRemove: () => void
  /** Whether the rows can be dragged. */
  hasHandle?: boolean
}

/** A product of a curated list. A press shows it as shoppers see it. */
export const ProductRow = (_props: Props) => null
