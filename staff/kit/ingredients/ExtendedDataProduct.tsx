import type { ProductDraft } from '../productDraft'

interface Props {
  upc: string
  /** Takes what was ticked. */
  onSubmit: (changes: Partial<Pick<ProductDraft, 'largeImage' | 'name' | 'brand' | 'ingredients'>>) => void
  isShown: boolean
  /** In the corner of the screen, or where it stands. */
  position: 'fixed' | 'default'
}

/** What other databases know of the barcode, to take over piece by piece. */
export const ExtendedDataProduct = (_props: Props) => null
