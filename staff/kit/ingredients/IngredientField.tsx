import type { EmployeeProduct } from '../employeeProduct'
import type { IngredientKind } from './recognition'

interface Props {
  kind: IngredientKind
  value: string
  onChange: (text: string) => void
  /** What is known of the words in the text. The contains clause has none. */
  ingredientsSet?: EmployeeProduct['ingredientsSet']
  /** The photo beside which the text is edited. Without one it is edited in place. */
  photo: string
  /** Takes the photo after it was cut. */
  setPhoto: (photo: string) => void
}

/** One of the ingredient texts, with the dialog in which it is edited beside its photo. */
export const IngredientField = (_props: Props) => null
