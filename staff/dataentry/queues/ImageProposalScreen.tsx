import type { RouteProp } from '@react-navigation/native'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { updateImageProposalsDEExistingList } from '#/staff/kit/lists/queueUpdates'
import { ProposalScreen } from '#/staff/review/proposals/ProposalScreen'
import { imageProposals, type ProposalSource, questionableProducts } from '#/staff/review/proposals/sources'
import { imageProposalsDataEntryActions } from './imageProposals'

/** How data entry's work on these photos differs from that of the admins. */
const dataEntry = {
  isForDataEntry: true,
  saveEndpoint: profile =>
    endpointByRole(profile, 'product/imageProposal/update', 'promoteddataentry', 'dataentry'),
  fields: [
    'id',
    'name',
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
} satisfies Partial<ProposalSource>

export const proposals: ProposalSource = {
  ...imageProposals,
  ...dataEntry,
  canDoubt: true,
  queue: 'imageProposalsListDataEntry',
  request: imageProposalsDataEntryActions.request,
  drop: updateImageProposalsDEExistingList,
  list: { link: 'View Image Proposals', screen: 'ImageProposalListDataEntry' },
}

const doubts: ProposalSource = { ...questionableProducts, ...dataEntry, title: 'Questionable' }

interface Props {
  route: RouteProp<DataEntryRoutes, 'ImageProposalDetailsDataEntry'>
}

/** Opened from the queue of proposals, or from that of products in doubt. */
export const ImageProposalScreen = ({ route: { params } }: Props) => (
  <ProposalScreen product={params} source={params.questionable ? doubts : proposals} />
)
