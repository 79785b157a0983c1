import { MyAllergensScreen } from '#/features/product/allergens/MyAllergensScreen'
import type { IngredientsRoutes } from '#/features/product/routes'
import { createStack } from './createStack'
import { guideScreen } from './guideScreen'

export const IngredientsNavStack = createStack<IngredientsRoutes>({
  IngredientsList: guideScreen,
  MyAllergensScreen: { getComponent: () => MyAllergensScreen },
})
