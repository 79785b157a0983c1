import type { RouteProp } from '@react-navigation/native'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { offerPhoto, useProductDraft } from '#/staff/kit/editor/productDraft'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { RecentEditors } from '#/staff/kit/fields/RecentEditors'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { Doubt } from '#/staff/kit/icons'
import { ExtendedDataProduct } from '#/staff/kit/ingredients/ExtendedDataProduct'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { excludeEmptyImages } from '#/staff/kit/photos'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { RelatedTaLists } from '#/staff/kit/pickers/RelatedTaLists'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ApproveReject, RoomForApproveReject } from '#/staff/kit/pictures/ApproveReject'
import { OfferedPhotos } from '#/staff/kit/pictures/OfferedPhotos'
import type { ReviewRoutes } from '#/staff/review/routes'
import { ReportedIssues } from './ReportedIssues'
import { imageProposals, type ProposalSource, questionableProducts, reportedIssues } from './sources'
import { useProposal } from './useProposal'

type Route<Name extends keyof ReviewRoutes> = { route: RouteProp<ReviewRoutes, Name> }

/** Opened from the queue of proposals, or from that of products in doubt. */
export const ImageProposalScreen = ({ route: { params } }: Route<'ImageProposalDetails'>) => (
  <ProposalScreen product={params} source={params.questionable ? questionableProducts : imageProposals} />
)

export const ReportedIssueScreen = ({ route: { params } }: Route<'ReportedIssuesDetails'>) => (
  <ProposalScreen product={params} source={reportedIssues} />
)

interface Props {
  product: EmployeeProduct
  source: ProposalSource
}

/** Staff choose among the photos that shoppers have sent of a product, and correct it. */
export const ProposalScreen = ({ product, source }: Props) => (
  <ProposalEditor key={product.id} product={product} source={source} />
)

function ProposalEditor({ product, source }: Props) {
  const { images = [], ingredientImages = [], reportedIssues: reports } = product
  // Most reports bring no photo, or only one.
  const offered = source.isReport
    ? { images: excludeEmptyImages(images), ingredientImages: excludeEmptyImages(ingredientImages) }
    : { images, ingredientImages }
  const editor = useProductDraft(product, {
    approvalStatus: source.approvalStatus,
    offered,
  })
  const { draft, change, field } = editor
  const { isBusy, mayCurate, mayJudge, approve, reject, doubt, dialog } = useProposal(source, product, editor)

  return (
    <EditorScreen
      title={source.title}
      isBusy={isBusy}
      dialog={dialog}
      onSubmit={doubt}
      rightActionName="Doubt"
      rightActionIcon={<Doubt />}
      over={
        <ApproveReject approve={approve} reject={reject}>
          {source.isForDataEntry && (
            <ExtendedDataProduct
              position="default"
              upc={product.upc}
              onSubmit={({ largeImage, ...others }) =>
                change({ ...others, ...offerPhoto(draft, largeImage) })
              }
            />
          )}
        </ApproveReject>
      }
    >
      <OfferedPhotos product={product} draft={draft} change={change} canAdd={source.isReport} />
      <InputField placeholder="name" {...field('name')} />
      {mayJudge && <ApprovalDropdown {...field('approvalStatus')} />}
      <IngredientTexts
        product={product}
        draft={draft}
        change={change}
        hasPartsBesideOwnPhoto={source.isReport || source.isForDataEntry}
      >
        <TextArea label="Claims" placeholder="tap to add" {...field('claims')} />
        <TextArea label="Labels" placeholder="tap to add" {...field('labels')} />
      </IngredientTexts>
      <BrandField {...field('brand')} canClear={mayCurate} />
      <SubcategoryField {...field('categories')} />
      {mayCurate && <RelatedTaLists {...field('taLists')} />}
      <TextArea label="Exception" placeholder="Exception" {...field('approvalStatusException')} />
      <UnEditableData title="Barcode" value={product.upc} />
      {source.isReport && <RecentEditors productId={product.id} />}
      <TextArea label="Shopping tips" placeholder="tap to add" {...field('description')} />
      {!mayJudge && <TACompletedStatus approvalStatus={draft.approvalStatus} light={false} />}
      {source.isReport && reports && <ReportedIssues reports={reports} />}
      <RoomForApproveReject />
    </EditorScreen>
  )
}
