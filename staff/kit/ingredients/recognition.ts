import type { ServerReply } from '#/app/api/replies'

/** The ingredient texts of a product. */
export type IngredientKind = 'ingredients' | 'containsClause' | 'activeIngredients' | 'inactiveIngredients'

/** What was read from a photo. Where nothing was found, a text says so. */
export interface IngredientRecognition extends ServerReply {
  ingredients: string
  containsClause: string
  activeIngredients?: string
  inactiveIngredients?: string
}
