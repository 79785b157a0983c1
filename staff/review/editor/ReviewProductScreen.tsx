import type { RouteProp } from '@react-navigation/native'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useProductDraft } from '#/staff/kit/editor/productDraft'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { UpdateByUserInfo } from '#/staff/kit/fields/UpdateByUserInfo'
import { Doubt, Exception } from '#/staff/kit/icons'
import { ExtendedDataProduct, RoomForExtendedData } from '#/staff/kit/ingredients/ExtendedDataProduct'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { RelatedTaLists } from '#/staff/kit/pickers/RelatedTaLists'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { useTurnableScreen } from '#/staff/kit/pictures/useTurnableScreen'
import type { OpenedProduct, ReviewRoutes } from '#/staff/review/routes'
import { useReview } from './useReview'

interface Props {
  route: RouteProp<ReviewRoutes, 'ReviewProduct'>
}

/** Staff correct a product of a queue and judge it. Every product gets an editor of its own. */
export const ReviewProductScreen = ({ route }: Props) => (
  <ReviewProduct key={route.params.id} product={route.params} />
)

function ReviewProduct({ product }: { product: OpenedProduct }) {
  useTurnableScreen()
  const editor = useProductDraft(product)
  const { draft, change, field } = editor
  const { isBusy, mayDecide, deletablePhotos, save, doubt, exclude, dialog } = useReview(product, editor)

  return (
    <EditorScreen
      title="Review Product"
      isBusy={isBusy}
      dialog={dialog}
      onMiddleLinkAction={doubt}
      middleActionName="Doubt"
      middleActionIcon={<Doubt />}
      onAfterTitleAction={exclude}
      afterTitleActionName="Exclude"
      afterTitleActionIcon={<Exception />}
      onSubmit={save}
      over={<ExtendedDataProduct position="fixed" upc={product.upc} onSubmit={change} />}
    >
      <ReviewImages product={product} draft={draft} change={change} deletable={deletablePhotos} />
      <InputField placeholder="name" {...field('name')} />
      {mayDecide ? (
        <ApprovalDropdown {...field('approvalStatus')} />
      ) : (
        <TACompletedStatus approvalStatus={draft.approvalStatus} light={false} />
      )}
      <IngredientTexts product={product} draft={draft} change={change}>
        <TextArea label="Claims" placeholder="tap to add" {...field('claims')} />
        <TextArea label="Labels" placeholder="tap to add" {...field('labels')} />
      </IngredientTexts>
      <BrandField {...field('brand')} canClear={mayDecide} />
      <SubcategoryField {...field('categories')} />
      {mayDecide && <RelatedTaLists {...field('taLists')} />}
      <TextArea label="Exception" placeholder="Exception" {...field('approvalStatusException')} />
      <UpdateByUserInfo title="Approved By" id={product.promotedDataEntryRecentUserProfileId} />
      <UpdateByUserInfo title="Last Updated By" id={product.latestUpdateUserProfileId} />
      <UnEditableData title="Barcode" value={product.upc} />
      <UnEditableData title="Scan Count" value={product.scanCounter} />
      <TextArea label="Shopping tips" placeholder="tap to add" {...field('description')} />
      <RoomForExtendedData />
    </EditorScreen>
  )
}
