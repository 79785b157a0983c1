import type { IngredientsStatus } from '#/app/statuses'

/** A text in which each recognised ingredient stands between "<*" id ">" and "<" id "*>". */
export type IngredientMarkup = string

/** An ingredient of the dictionary that was recognised in a text. */
export interface IngredientSetEntry {
  id: number | string
  /** The id that the marks of the text name. */
  highlighterId: string
  name: string
  displayName: string
  approvalStatus: IngredientsStatus
  description?: string
  isPattern?: boolean
  isUserAllergen?: boolean
  /** Not empty when it holds something that the user is allergic to. */
  allergensList?: unknown[]
}

/** One word of an ingredient text, as it is drawn. */
export interface IngredientWord {
  name: string
  approvalStatus: IngredientsStatus
  /** `highlighterId` of the entry that decides the status. */
  id?: string
  hasAllergen: boolean
  withComa: boolean
  noSpace: boolean
  notApprovedSpace: boolean
  notIdealSpace: boolean
}
