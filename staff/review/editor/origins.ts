import type { MoreScreenName } from '#/app/navigation/routes'
import { EmployeeScreenNames } from '#/app/statuses'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'

interface OriginSettings {
  /** The screen of the list. */
  screen: MoreScreenName
  /** Name of the list in the link that leads back to it, if that isn't its title. */
  name?: string
  /** Whether staff may agree that the product's status contradicts its ingredients. */
  hasExceptions?: boolean
  /** Going on to the next product then marks this one as an exception. */
  isLeftByException?: boolean
  canDeleteIngredientImage?: boolean
}

/** How the editor differs by the list that has opened it. */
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
