import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import type { ReviewOrigin } from '#/staff/kit/lists/reviewOrigins'

/** The product as its queue lists it, and where it was opened. */
export type OpenedProduct = EmployeeProduct & {
  from: ReviewOrigin
  /** Parameters of the list, whose title the success dialog names. */
  fromScreenParams?: { title?: string }
}

export type ReviewRoutes = {
  ProductsPanel: undefined
  PendingReview: { title?: string } | undefined
  PendingCustomerProducts: { title?: string } | undefined
  QuestionableProducts: undefined
  ReviewProduct: OpenedProduct
  ImageProposalList: undefined
  ImageProposalDetails: EmployeeProduct & { questionable?: boolean }
  ReportedIssues: undefined
  ReportedIssuesDetails: EmployeeProduct
  TaItemsWithBadIngredients: undefined
  NotTaItemsWithNoBadIngredients: undefined
}
