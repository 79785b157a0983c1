import { approvalLook } from '#/app/approval'
import { isSameId } from '#/app/ids'
import { IngredientsStatus, TovinStatusReview } from '#/app/statuses'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { type IngredientSetEntry, parseIngredientMarkup } from './ingredientMarkup'

interface Explanation {
  title: string
  /** The explanation that staff wrote. */
  text?: string
  /** The ingredients that are not approved, in the order of the text. They replace the staff's words. */
  culprits?: IngredientSetEntry[]
}

/** Why a product has its status, where there is something to say. */
export function explainStatus(product: CatalogProduct, isInTwoLists: boolean): Explanation | undefined {
  const { approvalStatus, approvalStatusException: text } = product
  const title = approvalLook(approvalStatus).reasonsTitle
  if (!title) return

  if (approvalStatus === TovinStatusReview.notDudovAdizivad) {
    const culprits = findNotApproved(product, isInTwoLists)
    if (culprits.length > 0) return { title, culprits }
  }
  if (text) return { title, text }
}

function findNotApproved(product: CatalogProduct, isInTwoLists: boolean) {
  const { activeIngredientsSet, inactiveIngredientsSet } = product
  const ingredientsSet = isInTwoLists ? [] : product.ingredientsSet
  const set = [ingredientsSet, activeIngredientsSet, inactiveIngredientsSet].flatMap(entries => entries ?? [])

  const twoLists = [
    product.processedInactiveIngredientsV2 || product.inactiveIngredients,
    product.processedActiveIngredientsV2 || product.activeIngredients,
  ]
  const text = (!isInTwoLists && product.processedIngredientsV2) || twoLists.filter(Boolean).join(',')

  return [...new Set(parseIngredientMarkup(text, set).flatMap(({ id }) => id ?? []))]
    .map(id => set.find(({ highlighterId }) => isSameId(highlighterId, id)))
    .filter(entry => entry !== undefined)
    .filter(({ approvalStatus }) => approvalStatus === IngredientsStatus.notDudovAdizivad)
}
