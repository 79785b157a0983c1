import type { ProductDraft } from '../productDraft'

interface Props {
  brand: ProductDraft['brand']
  onChange: (brand: ProductDraft['brand']) => void
  /** Whether a cross takes the brand away. */
  canClear?: boolean
}

/** A product's brand, with the picker that searches for another one. */
export const BrandField = (_props: Props) => null
