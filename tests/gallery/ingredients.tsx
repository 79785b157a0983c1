import { useState } from 'react'
import { View } from 'react-native'
import type { IngredientsStatus } from '#/app/statuses'
import { type CatalogProduct, initialProductValue } from '#/features/product/catalogProduct'
import { ApprovalExceptions, ApprovalStatusText } from '#/features/product/ingredients/ApprovalExceptions'
import type { IngredientSetEntry } from '#/features/product/ingredients/ingredientMarkup'
import { ProductIngredients } from '#/features/product/ingredients/ProductIngredients'
import { Tooltip } from '#/features/product/ingredients/Tooltip'
import { useTooltip } from '#/features/product/ingredients/useTooltip'
import { useProductDraft } from '#/staff/kit/editor/productDraft'
import { AIRecognition } from '#/staff/kit/ingredients/AIRecognition'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { type IngredientRecognition, textsToTake } from '#/staff/kit/ingredients/recognition'
import { ScannedIngredients } from '#/staff/kit/ingredients/ScannedIngredients'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { Page } from './Page'

const entry = (
  id: string,
  displayName: string,
  approvalStatus: IngredientsStatus,
  description: string,
  allergensList: unknown[] = [],
): IngredientSetEntry => ({
  id,
  highlighterId: id,
  name: displayName,
  displayName,
  approvalStatus,
  description,
  allergensList,
})

const ingredientsSet = [
  entry('1', 'High fructose corn syrup', 'not_approved', 'A highly refined sweetener made from corn starch.'),
  entry('2', 'Paprika extract', 'not_ideal', 'Adds color, and is often extracted with solvents.', [
    'Nightshades',
  ]),
  entry('3', 'Egg', 'approved', 'Eggs of hens from any kind of farm.', ['Eggs']),
  entry('4', 'Cane sugar', 'not_approved', 'Sugar by another name. '.repeat(8)),
]

const cereal: CatalogProduct = {
  ...initialProductValue,
  upc: '0012345678905',
  approvalStatus: 'not_approved',
  processedIngredientsV2:
    'Whole grain oats, <*1>high fructose corn syrup<1*>, spices (<*2>paprika extract<2*>), <*3>egg<3*>s, ' +
    'organic <*4>cane sugar<4*>, wheat flour [niacin, iron], sunflower and/or canola oil, less than 2% of: salt.',
  ingredientsSet,
}

const IngredientList = () => {
  const { handleOpenTooltip, tooltip } = useTooltip()
  const [hasAllergens, setHasAllergens] = useState(false)
  const shared = { product: cereal, handleOpenTooltip, isActiveInactiveIngredientsShouldShown: false }
  return (
    <Page style={{ paddingHorizontal: 0 }}>
      <View style={{ paddingHorizontal: 24 }}>
        <ApprovalStatusText approvalStatus={cereal.approvalStatus} />
        <ProductIngredients
          {...shared}
          shouldAlternativesShown={hasAllergens}
          handleShowAllergenLabel={setHasAllergens}
        />
      </View>
      <ApprovalExceptions {...shared} />
      <Tooltip {...tooltip} />
    </Page>
  )
}

const loaded = {
  id: 1,
  ingredients: 'Whole grain oats, high fructose corn syrup, eggs (free range), salt',
  inactiveIngredients: 'Cane sugar',
}

/** The ingredient texts as the staff's editors hold them. */
const IngredientForm = () => {
  const { draft, change } = useProductDraft(loaded)
  const [answer, setAnswer] = useState<IngredientRecognition>()
  const photo = draft.ingredientImage
  const togglePhoto = () => change({ ingredientImage: photo ? '' : 'https://pictures.example/label.png' })
  return (
    <View style={{ flex: 1 }}>
      <Page style={{ paddingHorizontal: 0, gap: 0 }}>
        <View style={{ height: 60, padding: 16 }}>
          <Touchable onPress={togglePhoto}>
            <Text>{photo ? 'Remove the photo' : 'Add a photo'}</Text>
          </Touchable>
          <AIRecognition photo={photo} onRecognised={setAnswer} />
        </View>
        <IngredientTexts
          product={{ ...loaded, ingredientsSet, inactiveIngredientsSet: ingredientsSet }}
          draft={draft}
          change={change}
        />
      </Page>
      <ScannedIngredients
        answer={answer}
        onTake={texts => change(textsToTake(texts, draft, loaded))}
        onClose={() => setAnswer(undefined)}
      />
    </View>
  )
}

export const ingredients = { 'Ingredient list': IngredientList, 'Ingredient form': IngredientForm }
