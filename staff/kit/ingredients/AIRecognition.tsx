import type { IngredientRecognition } from './recognition'

interface Props {
  /** Address of the photo. Without one there is no button. */
  photo: string
  onRecognised: (answer: IngredientRecognition) => void
}

/** The button over a photo that has its ingredients read. */
export const AIRecognition = (_props: Props) => null
