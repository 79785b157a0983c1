import type { IngredientRecognition } from '../ingredients/recognition'
import type { PhotoChoice } from '../productDraft'

interface Props {
  title: string
  choice: PhotoChoice
  onChange: (choice: PhotoChoice) => void
  /** With it, the texts of the photo on screen can be read. */
  onRecognised?: (answer: IngredientRecognition) => void
  /** Whether all photos can be taken away at once. */
  isRemovable?: boolean
  onTitlePress?: () => void
}

/** The photos that are offered for one of a product's two, to choose one from by a tap. */
export const ImageViewer = (_props: Props) => null
