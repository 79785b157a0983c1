import type { ProductDraft } from '../productDraft'

interface Props {
  /** The first one counts. */
  categories: ProductDraft['categories']
  onChange: (categories: ProductDraft['categories']) => void
}

/** A product's subcategory, with the picker of all of them. */
export const SubcategoryField = (_props: Props) => null
