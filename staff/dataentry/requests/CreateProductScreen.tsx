import type { RouteProp } from '@react-navigation/native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useProductDraft } from '#/staff/kit/editor/productDraft'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { InputField } from '#/staff/kit/fields/InputField'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ApproveReject, RoomForApproveReject } from '#/staff/kit/pictures/ApproveReject'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { useRequestDecision } from './useRequestDecision'

interface Props {
  route: RouteProp<DataEntryRoutes, 'CreateProduct'>
}

/** Staff make a product from a shopper's photos. Every request gets an editor of its own. */
export const CreateProductScreen = ({ route }: Props) => (
  <CreateProduct key={route.params.id} request={route.params} />
)

function CreateProduct({ request }: { request: EmployeeProduct }) {
  const { isAdmin, isPromotedDataEntry } = useAppSelector(rootSelectors.getProfile)
  const { draft, change, field, changedFields } = useProductDraft(request)
  const { isBusy, approve, reject, skip, dialog } = useRequestDecision(request, draft, changedFields)

  return (
    <EditorScreen
      isBackIcon
      title="Product Request"
      isBusy={isBusy}
      dialog={dialog}
      rightActionName="Skip"
      onSubmit={skip}
      over={<ApproveReject approve={approve} reject={reject} />}
    >
      <ReviewImages product={request} draft={draft} change={change} isRequest />
      <InputField placeholder="Name" {...field('name')} />
      <IngredientTexts product={request} draft={draft} change={change} isPlain />
      <BrandField {...field('brand')} canClear={isAdmin || isPromotedDataEntry} />
      <SubcategoryField {...field('categories')} />
      <UnEditableData title="Barcode" value={request.upc} />
      <RoomForApproveReject />
    </EditorScreen>
  )
}
