import type { MoreScreenName } from '#/app/navigation/routes'
import { EmployeeScreenNames } from '#/app/statuses'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'

interface OriginSettings {
  /** The screen of the list. */
  screen: MoreScreenName
  /** What the way back to the list calls it, where that is not its title. */
  name?: string
  /** Whether staff may agree that the product's status contradicts its ingredients. */
  hasExceptions?: boolean
  /** The next product is then asked for by agreeing to this one. */
  isLeftByException?: boolean
  canDeleteIngredientImage?: boolean
}

/** In what the editor differs by the list that has opened it. */
export const origins: Record<ReviewOrigin, OriginSettings> = {
  PendingReviewAdmin: {
    screen: 'PendingReview',
    name: `${EmployeeScreenNames.PendingReview_default} List`,
    canDeleteIngredientImage: true,
  },
  DataEntryApprovals: { screen: 'DataEntryApprovals', name: 'Data Entry Approvals' },
  CompletedCustomerPhotos: { screen: 'CompletedCustomerPhotos', name: 'Completed Customer Photos' },
  PendingCustomerProducts: { screen: 'PendingCustomerProducts', canDeleteIngredientImage: true },
  PriorityItemsForEditing: { screen: 'PendingCustomerProductsDataEntry' },
  NotTaItemsWithOneIngredient: { screen: 'NotTaItemsWithOneIngredient', hasExceptions: true },
  NotTaItemsWithNoBadIngredients: {
    screen: 'NotTaItemsWithNoBadIngredients',
    hasExceptions: true,
    isLeftByException: true,
    canDeleteIngredientImage: true,
  },
  TaItemsWithBadIngredients: {
    screen: 'TaItemsWithBadIngredients',
    hasExceptions: true,
    isLeftByException: true,
    canDeleteIngredientImage: true,
  },
}
