import type { Screens } from '#/app/navigation/screens'
import { titled } from '#/ui/titled'
import { ReviewProductScreen } from './editor/ReviewProductScreen'
import { ImageProposalListScreen } from './ImageProposalListScreen'
import { PendingReviewScreen } from './PendingReviewScreen'
import { ProductsPanel } from './ProductsPanel'
import { ImageProposalScreen, ReportedIssueScreen } from './proposals/ProposalScreen'
import { QuestionableProductsScreen } from './QuestionableProductsScreen'
import { ReportIssuesScreen } from './ReportIssuesScreen'
import type { ReviewRoutes } from './routes'
import {
  NotTaItemsWithNoBadIngredients,
  PendingCustomerProducts,
  TaItemsWithBadIngredients,
} from './scanQueueScreens'

/** Screens for the stack of the profile tab. */
export const reviewScreens: Screens<ReviewRoutes> = {
  ProductsPanel: { getComponent: () => ProductsPanel, options: titled('Products') },
  PendingReview: { getComponent: () => PendingReviewScreen },
  PendingCustomerProducts: {
    getComponent: () => PendingCustomerProducts,
    options: ({ route }) => titled(route.params?.title),
  },
  QuestionableProducts: { getComponent: () => QuestionableProductsScreen },
  ReviewProduct: { getComponent: () => ReviewProductScreen },
  ImageProposalList: { getComponent: () => ImageProposalListScreen, options: titled('Image Proposals') },
  ImageProposalDetails: { getComponent: () => ImageProposalScreen },
  ReportedIssues: { getComponent: () => ReportIssuesScreen, options: titled('Reported Issues') },
  ReportedIssuesDetails: { getComponent: () => ReportedIssueScreen },
  TaItemsWithBadIngredients: {
    getComponent: () => TaItemsWithBadIngredients,
    options: titled('Ta Items with bad ingredients'),
  },
  NotTaItemsWithNoBadIngredients: {
    getComponent: () => NotTaItemsWithNoBadIngredients,
    options: titled('Not Ta Items with no bad ingredients'),
  },
}
