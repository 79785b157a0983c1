import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { AllergenIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { IngredientsView } from './IngredientsView'
import type { IngredientWord } from './ingredientMarkup'
import type { OpenTooltip } from './useTooltip'

interface Props {
  product: CatalogProduct
  handleOpenTooltip: OpenTooltip
  isActiveInactiveIngredientsShouldShown: boolean
  /** The last answer to `handleShowAllergenLabel`. */
  shouldAlternativesShown: boolean
  handleShowAllergenLabel: (hasAllergen: boolean, allergenWords: IngredientWord[]) => void
}

/** The ingredients of a product, or its active and inactive ones. */
export function ProductIngredients({
  product,
  handleOpenTooltip,
  isActiveInactiveIngredientsShouldShown,
  shouldAlternativesShown,
  handleShowAllergenLabel,
}: Props) {
  const shared = { product, openTooltip: handleOpenTooltip }
  return (
    <>
      {isActiveInactiveIngredientsShouldShown ? (
        <>
          <IngredientsView
            {...shared}
            label="Active Ingredients"
            ingredients={product.processedActiveIngredientsV2}
            ingredientsSet={product.activeIngredientsSet}
          />
          <IngredientsView
            {...shared}
            label="Inactive Ingredients"
            ingredients={product.processedInactiveIngredientsV2}
            ingredientsSet={product.inactiveIngredientsSet}
          />
        </>
      ) : (
        <IngredientsView
          {...shared}
          ingredients={product.processedIngredientsV2}
          ingredientsSet={product.ingredientsSet}
          onIngredientsParse={handleShowAllergenLabel}
        />
      )}
      {shouldAlternativesShown && (
        <View style={styles.allergens}>
          <AllergenIcon width={16} height={16} />
          <Text style={styles.allergensText}>Allergens</Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  allergens: { flexDirection: 'row', alignItems: 'center', gap: 2, marginBottom: 12 },
  allergensText: { color: Colors.allergenColor, fontSize: Fonts.size.base },
})
