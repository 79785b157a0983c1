import { CATEGORY_IDS } from '#/app/constants'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { type ExistingListUpdate, savedFields } from '#/staff/kit/lists/queueUpdates'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'
import type { OpenedProduct } from '#/staff/review/routes'

/** A product of these categories leaves its staff queue when it is saved. */
const IGNORED_CATEGORIES_IDS = [
  // The only one whose name is not known here.
  '100014',
  CATEGORY_IDS['Alcoholic Beverages'],
  CATEGORY_IDS.Supplements,
  CATEGORY_IDS['Oral Hygiene'],
  CATEGORY_IDS.Miscellaneous,
  CATEGORY_IDS['Pet Food'],
  CATEGORY_IDS['Personal Care'],
  CATEGORY_IDS.Household,
]
const IGNORED_CATEGORIES_IDS_FOR_TA_WITH_ONE_INGREDIENT = [
  CATEGORY_IDS.Water,
  CATEGORY_IDS['Honey & Syrup'],
  CATEGORY_IDS['Oils & Vinegars'],
]

/** Nothing is left to do for data entry. */
const isComplete = ({ name, brand, categories, ...texts }: ProductDraft) =>
  Boolean(
    name &&
      brand.id &&
      categories[0]?.id &&
      (texts.ingredients || texts.activeIngredients || texts.inactiveIngredients),
  )

/** Whether the saved fields take a product off its list, whatever its status. */
const leavesList = (from: ReviewOrigin, draft: ProductDraft) => {
  const isAmong = (categoryIds: string[]) => categoryIds.includes(String(draft.categories[0]?.id))
  if (from === 'PendingCustomerProducts') return isAmong(IGNORED_CATEGORIES_IDS)
  if (from === 'NotTaItemsWithOneIngredient')
    return isAmong(IGNORED_CATEGORIES_IDS_FOR_TA_WITH_ONE_INGREDIENT)
  if (from === 'PriorityItemsForEditing')
    return isAmong(IGNORED_CATEGORIES_IDS) || isComplete(draft) || !draft.largeImage
  return false
}

export const savedUpdate = ({ from, upc }: OpenedProduct, draft: ProductDraft): ExistingListUpdate => ({
  ...savedFields(upc, draft),
  skip: leavesList(from, draft),
})
