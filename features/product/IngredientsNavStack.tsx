import { createStack } from '#/app/navigation/createStack'
import { MyAllergensScreen } from './allergens/MyAllergensScreen'
import { guideScreen } from './guide/guideScreen'
import type { IngredientsRoutes } from './routes'

export const IngredientsNavStack = createStack<IngredientsRoutes>({
  IngredientsList: guideScreen,
  MyAllergensScreen: { getComponent: () => MyAllergensScreen },
})
