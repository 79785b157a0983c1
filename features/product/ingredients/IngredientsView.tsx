import type { BackdropGradientEnum } from '#/app/theme/Colors'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { IngredientMarkup, IngredientSetEntry, IngredientWord } from './ingredientMarkup'
import type { OpenTooltip } from './useTooltip'

interface Props {
  ingredients?: IngredientMarkup
  ingredientsSet?: IngredientSetEntry[]
  openTooltip: OpenTooltip
  label?: string
  onIngredientsParse?: (hasAllergen: boolean, allergenWords: IngredientWord[]) => void
  product?: CatalogProduct
  backdropGradient?: BackdropGradientEnum
  withBorder?: boolean
}

/** One titled list of ingredients, whose words explain themselves when pressed. */
export const IngredientsView = (_props: Props) => null
