import type { ProductDraft } from '../productDraft'

interface Props {
  taLists: ProductDraft['taLists']
  onChange: (taLists: ProductDraft['taLists']) => void
}

/** The curated lists that a product stands on, with the picker that adds some. */
export const RelatedTaLists = (_props: Props) => null
