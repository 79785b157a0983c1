import type { ProductDraft } from '../productDraft'
import type { IngredientKind, IngredientRecognition } from './recognition'

interface Props {
  /** The dialog shows while there is one. */
  answer?: IngredientRecognition
  /** Takes the texts that were found. */
  onTake: (texts: Partial<Pick<ProductDraft, IngredientKind>>) => void
  onClose: () => void
}

/** Shows what was read from a photo before it goes into the form. */
export const ScannedIngredients = (_props: Props) => null
