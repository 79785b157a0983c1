import { type Endpoint, endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { TIME_OFFSET } from '#/app/constants'
import type { Id } from '#/app/ids'
import type { MoreScreenName } from '#/app/navigation/routes'
import type { RoleFlags } from '#/app/session/profile'
import { TovinStatusReview } from '#/app/statuses'
import type { Action } from '#/app/store/buildAction'
import type { FieldName } from '#/staff/kit/editor/productForm'
import type { ProductSource } from '#/staff/kit/editor/useNextProduct'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import {
  updateImageProposalsExistingList,
  updateQuestionableProductsExistingList,
  updateReportedIssuesExistingList,
} from '#/staff/kit/lists/queueUpdates'
import { imageProposalsActions } from '#/staff/review/imageProposals'
import { questionableProductsActions } from '#/staff/review/questionableProducts'
import { reportedIssuesActions } from '#/staff/review/reportedIssues'

/** A queue of products that shoppers have sent photos of, and how its editor differs from the others. */
export interface ProposalSource extends ProductSource {
  title: string
  /** Names the queue to the server. */
  from: string
  queue: 'imageProposalsList' | 'imageProposalsListDataEntry' | 'questionableProducts' | 'reportedIssues'
  /** What the editor's route holds besides the product. */
  params?: object
  /** Takes a product out of the queue. */
  drop: (productId: Id) => Action
  list: { link: string; screen: MoreScreenName }
  saveEndpoint: (profile: RoleFlags) => Endpoint
  /** The fields of the form up to the brand, in their order. */
  fields: FieldName[]
  /** Deletes what shoppers sent. Made for each request, because an endpoint with a query serves only one. */
  deleteEndpoint: () => Endpoint
  /** Status for a product without one. */
  approvalStatus?: TovinStatusReview
  /** Data entry can look up outside data, and judges only products without a verdict. Its saves are logged. */
  isForDataEntry?: boolean
  /** Whether staff can say that a product needs a closer look instead of judging it. */
  canDoubt?: boolean
  /** Reports: staff see what shoppers found wrong, and can add photos of their own. */
  isReport?: boolean
}

const proposals = {
  title: 'Image Proposal',
  isRefilled: true,
  saveEndpoint: () => endpointSchema.admin['product/imageProposal/update'],
  fields: [
    'id',
    'name',
    'approvalStatus',
    'containsClause',
    'claims',
    'labels',
    'approvalStatusException',
    'description',
    'ingredients',
    'activeIngredients',
    'inactiveIngredients',
    'categoryId',
  ],
  approvalStatus: TovinStatusReview.underReview,
} satisfies Partial<ProposalSource>

const deletionOfProposals = (from: string) => () =>
  endpointSchema.employee['imageProposals/delete'].withParams(queryOf({ from, offset: TIME_OFFSET }))

export const imageProposals: ProposalSource = {
  ...proposals,
  from: 'ImageProposals',
  queue: 'imageProposalsList',
  request: imageProposalsActions.request,
  drop: updateImageProposalsExistingList,
  list: { link: 'View Image Proposals', screen: 'ImageProposalList' },
  deleteEndpoint: deletionOfProposals('ImageProposals'),
}

export const questionableProducts: ProposalSource = {
  ...proposals,
  from: 'Questionable',
  queue: 'questionableProducts',
  params: { questionable: true },
  request: questionableProductsActions.request,
  drop: updateQuestionableProductsExistingList,
  list: { link: 'View Questionable Products', screen: 'QuestionableProducts' },
  deleteEndpoint: deletionOfProposals('Questionable'),
}

export const reportedIssues: ProposalSource = {
  title: 'Reported Issue',
  from: 'ReportedIssue',
  queue: 'reportedIssues',
  request: reportedIssuesActions.request,
  isRefilled: true,
  drop: updateReportedIssuesExistingList,
  list: { link: 'View Reported Products', screen: 'ReportedIssues' },
  saveEndpoint: profile =>
    endpointByRole(profile, 'product/reportedIssue/update', 'admin', 'promoteddataentry'),
  fields: [
    'id',
    'name',
    'approvalStatus',
    'description',
    'ingredients',
    'activeIngredients',
    'inactiveIngredients',
    'categoryId',
    'containsClause',
    'claims',
    'labels',
    'approvalStatusException',
  ],
  deleteEndpoint: () =>
    endpointSchema.employee['reportedIssues/delete'].withParams(
      queryOf({ offset: TIME_OFFSET, from: 'ReportedIssue' }),
    ),
  isReport: true,
}
