import type { IngredientRecognition } from '../ingredients/recognition'
import type { ProductDraft } from '../productDraft'

interface Props {
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  /** The photos that may be taken away. */
  deletable?: { largeImage?: boolean; ingredientImage?: boolean }
  /** The texts that were read from the ingredients photo. */
  onRecognised: (answer: IngredientRecognition) => void
}

/** The two photos of a product, to look at, replace, cut and swap. */
export const ReviewImages = (_props: Props) => null
