import type { Watcher } from '#/app/store/watch'
import { customerProducts, customerProductsWatchers } from './customerProducts'
import { imageProposalsList, imageProposalsWatchers } from './imageProposals'
import {
  notTaItemsWithApprovedIngredients,
  notTaItemsWithApprovedIngredientsWatchers,
} from './notTaItemsWithApprovedIngredients'
import { pendingReviewProducts, pendingReviewProductsWatchers } from './pendingReviewProducts'
import { questionableProducts, questionableProductsWatchers } from './questionableProducts'
import { reportedIssues, reportedIssuesWatchers } from './reportedIssues'
import { taItemsWithBadIngredients, taItemsWithBadIngredientsWatchers } from './taItemsWithBadIngredients'
import {
  updateProductsApprovalStatus,
  updateProductsApprovalStatusWatchers,
} from './updateProductsApprovalStatus'

export { imageProposalsActions } from './imageProposals'
export { reportedIssuesActions } from './reportedIssues'
export { taItemsWithBadIngredientsActions } from './taItemsWithBadIngredients'

export const reducers = {
  taItemsWithBadIngredients,
  customerProducts,
  imageProposalsList,
  notTaItemsWithApprovedIngredients,
  pendingReviewProducts,
  questionableProducts,
  reportedIssues,
  updateProductsApprovalStatus,
}

export const watchers: Watcher[] = [
  ...taItemsWithBadIngredientsWatchers,
  ...customerProductsWatchers,
  ...imageProposalsWatchers,
  ...notTaItemsWithApprovedIngredientsWatchers,
  ...pendingReviewProductsWatchers,
  ...questionableProductsWatchers,
  ...reportedIssuesWatchers,
  ...updateProductsApprovalStatusWatchers,
]
