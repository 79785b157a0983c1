import type { RoleFlags } from '#/app/session/profile'
import { savePushNotificationDeviceId } from '#/app/session/pushDevice'
import { START_TRACKING } from '#/app/store/actionTypes'
import { questionsRequest } from '#/features/account/welcome/questions'
import { exploreScreenRequest } from '#/features/explore/home/shoppingGuide'
import { promotionsRequest } from '#/features/explore/promotions/promotions'
import { favoritesIdsRequest } from '#/features/lists/favoritesIds'
import { ingredientsCategoriesRequest } from '#/features/product/guide/ingredientsCategories'
import { dataEntryApprovalsActions } from '#/staff/admin/state'
import {
  imageProposalsDataEntryActions,
  notTaItemsWithOneIngredientActions,
  productRequestsListActions,
} from '#/staff/dataentry/state'
import { initialFilters } from '#/staff/kit/lists/filters'
import { getSubcategoriesActions } from '#/staff/kit/state'
import {
  imageProposalsActions,
  reportedIssuesActions,
  taItemsWithBadIngredientsActions,
} from '#/staff/review/state'

/** What everybody sees first. The quiz questions come only when the quiz was not answered yet. */
const forEverybody = (isQuizAnswered: boolean) => [
  ...(isQuizAnswered ? [] : [questionsRequest()]),
  exploreScreenRequest(),
  promotionsRequest(),
  ingredientsCategoriesRequest(),
]

const firstPage = { isInitialFetching: true }

/** What a role needs at once: everybody's favourites and push device, and the first queues of the staff. */
const forRole = ({ isAdmin, isDataEntry, isPromotedDataEntry }: RoleFlags) => [
  favoritesIdsRequest(firstPage),
  savePushNotificationDeviceId(),
  ...(isDataEntry
    ? [
        { type: START_TRACKING },
        productRequestsListActions.request(firstPage),
        imageProposalsDataEntryActions.request(firstPage),
        notTaItemsWithOneIngredientActions.request(firstPage),
      ]
    : []),
  ...(isAdmin ? [imageProposalsActions.request(firstPage)] : []),
  ...(isAdmin || isPromotedDataEntry
    ? [
        taItemsWithBadIngredientsActions.request({ ...firstPage, filter: initialFilters }),
        dataEntryApprovalsActions.request(firstPage),
        reportedIssuesActions.request(firstPage),
      ]
    : []),
  ...(isAdmin || isDataEntry ? [getSubcategoriesActions.request()] : []),
]

export const firstLoads = { forEverybody, forRole }
