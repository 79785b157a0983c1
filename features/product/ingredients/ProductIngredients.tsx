import type { CatalogProduct } from '#/features/product/catalogProduct'
import type { IngredientWord } from './ingredientMarkup'
import type { OpenTooltip } from './useTooltip'

interface Props {
  product: CatalogProduct
  handleOpenTooltip: OpenTooltip
  isActiveInactiveIngredientsShouldShown: boolean
  shouldAlternativesShown: boolean
  handleShowAllergenLabel: (hasAllergen: boolean, allergenWords: IngredientWord[]) => void
}

/** The ingredients of a product, or its active and inactive ones. */
export const ProductIngredients = (_props: Props) => null
