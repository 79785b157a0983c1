import type { Screens } from '#/app/navigation/createStack'
import { unbuilt } from '#/app/navigation/UnbuiltScreen'
import { titled } from '#/ui/titled'
import { ReviewProductScreen } from './editor/ReviewProductScreen'
import { ProductsPanel } from './ProductsPanel'
import { ImageProposalScreen, ReportedIssueScreen } from './proposals/ProposalScreen'
import type { ReviewRoutes } from './routes'

/** For the stack of the profile tab. */
export const reviewScreens: Screens<ReviewRoutes> = {
  ProductsPanel: { getComponent: () => ProductsPanel, options: titled('Products') },
  PendingReview: unbuilt,
  PendingCustomerProducts: { ...unbuilt, options: ({ route }) => titled(route.params?.title) },
  QuestionableProducts: unbuilt,
  ReviewProduct: { getComponent: () => ReviewProductScreen },
  ImageProposalList: { ...unbuilt, options: titled('Image Proposals') },
  ImageProposalDetails: { getComponent: () => ImageProposalScreen },
  ReportedIssues: { ...unbuilt, options: titled('Reported Issues') },
  ReportedIssuesDetails: { getComponent: () => ReportedIssueScreen },
  TaItemsWithBadIngredients: { ...unbuilt, options: titled('Ta Items with bad ingredients') },
  NotTaItemsWithNoBadIngredients: { ...unbuilt, options: titled('Not Ta Items with no bad ingredients') },
}
