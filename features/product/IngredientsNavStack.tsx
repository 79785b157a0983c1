import { createStack } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import type { IngredientsRoutes } from './routes'

export const IngredientsNavStack = createStack<IngredientsRoutes>({
  IngredientsList: unbuilt,
  MyAllergensScreen: unbuilt,
})
