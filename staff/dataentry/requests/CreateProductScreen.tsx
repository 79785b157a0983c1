import type { RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Fonts } from '#/app/theme'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { InputField } from '#/staff/kit/fields/InputField'
import { SuccessModal } from '#/staff/kit/fields/SuccessModal'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { IngredientField } from '#/staff/kit/ingredients/IngredientField'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ApproveReject } from '#/staff/kit/pictures/ApproveReject'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { useProductDraft } from '#/staff/kit/productDraft'
import type { DataEntryRoutes } from '../routes'
import { useRequestDecision } from './useRequestDecision'

interface Props {
  route: RouteProp<DataEntryRoutes, 'CreateProduct'>
}

/** Staff make a product of what a shopper has sent. Every request gets an editor of its own. */
export const CreateProductScreen = ({ route }: Props) => (
  <CreateProduct key={route.params.id} request={route.params} />
)

function CreateProduct({ request }: { request: EmployeeProduct }) {
  const { isAdmin, isPromotedDataEntry } = useAppSelector(rootSelectors.getProfile)
  const { draft, change, text, changedFields } = useProductDraft(request)
  const { isBusy, approve, reject, skip, dialog } = useRequestDecision(request, draft, changedFields)

  const beside = { photo: draft.ingredientImage, setPhoto: text('ingredientImage').onChange }

  return (
    <EditorScreen
      isBackIcon
      title="Product Request"
      rightActionName="Skip"
      onSubmit={skip}
      isBusy={isBusy}
      over={
        <>
          <ApproveReject isLoading={isBusy} approve={approve} reject={reject} />
          <SuccessModal {...dialog} />
        </>
      }
    >
      <ReviewImages draft={draft} change={change} />
      <InputField placeholder="Name" {...text('name')} />
      <IngredientField kind="ingredients" {...text('ingredients')} {...beside} />
      <IngredientField kind="containsClause" {...text('containsClause')} {...beside} />
      <IngredientField kind="activeIngredients" {...text('activeIngredients')} {...beside} />
      <IngredientField kind="inactiveIngredients" {...text('inactiveIngredients')} {...beside} />
      <BrandField
        brand={draft.brand}
        onChange={brand => change({ brand })}
        canClear={isAdmin || isPromotedDataEntry}
      />
      <SubcategoryField categories={draft.categories} onChange={categories => change({ categories })} />
      <UnEditableData title="Barcode" value={request.upc} />
      <View style={{ height: ROOM_FOR_BAR }} />
    </EditorScreen>
  )
}

const ROOM_FOR_BAR = 95 * Fonts.fontScale
