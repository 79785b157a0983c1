import { useState } from 'react'
import { View } from 'react-native'
import type { IngredientsStatus } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { type CatalogProduct, initialProductValue } from '#/features/product/catalogProduct'
import { ApprovalExceptions, ApprovalStatusText } from '#/features/product/ingredients/ApprovalExceptions'
import { IngredientsArea } from '#/features/product/ingredients/IngredientsArea'
import type { IngredientSetEntry } from '#/features/product/ingredients/ingredientMarkup'
import { ProductIngredients } from '#/features/product/ingredients/ProductIngredients'
import { Tooltip } from '#/features/product/ingredients/Tooltip'
import { transformIngredients } from '#/features/product/ingredients/transformIngredients'
import { useTooltip } from '#/features/product/ingredients/useTooltip'
import { Text } from '#/ui/Text'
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

const typed = 'Whole grain oats, high fructose corn syrup, eggs (free range), salt'

const IngredientBoxes = () => {
  const [text, setText] = useState(typed)
  const [words, setWords] = useState(() => transformIngredients(typed, ingredientsSet))
  const [contains, setContains] = useState('')
  const [photoTaps, setPhotoTaps] = useState(0)
  const photo = { imageExists: true, onImageTap: () => setPhotoTaps(photoTaps + 1) }
  const ignore = () => {}
  return (
    <Page style={{ paddingHorizontal: 0, gap: 0, backgroundColor: Colors.base }}>
      <IngredientsArea
        value={text}
        onChange={setText}
        onFocus={ignore}
        onBlur={() => setWords(transformIngredients(text, ingredientsSet))}
        mappedIngredients={words}
      />
      <IngredientsArea
        customLabel="Contains (Allergens)"
        value={contains}
        onChange={setContains}
        onFocus={ignore}
        onBlur={ignore}
      />
      <IngredientsArea
        {...photo}
        customLabel="Active Ingredients"
        value={text}
        onChange={ignore}
        onFocus={ignore}
        onBlur={ignore}
        mappedIngredients={words}
      />
      <IngredientsArea
        {...photo}
        customLabel="Inactive Ingredients"
        value=""
        onChange={ignore}
        onFocus={ignore}
        onBlur={ignore}
      />
      <Text>{`Photo opened ${photoTaps} times`}</Text>
    </Page>
  )
}

export const ingredients = { 'Ingredient list': IngredientList, 'Ingredient boxes': IngredientBoxes }
