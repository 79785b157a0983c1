import type { RouteProp } from '@react-navigation/native'
import type { DataEntryRoutes, ItemToEdit } from '#/staff/dataentry/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useProductDraft } from '#/staff/kit/editor/productDraft'
import { AmazonFields } from '#/staff/kit/fields/AmazonFields'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { RecentEditors } from '#/staff/kit/fields/RecentEditors'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { ExtendedDataProduct, RoomForExtendedData } from '#/staff/kit/ingredients/ExtendedDataProduct'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { RelatedCategorizedTaLists } from '#/staff/kit/pickers/RelatedCategorizedTaLists'
import { RelatedTaLists } from '#/staff/kit/pickers/RelatedTaLists'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { hasCategory, useEditItem } from './useEditItem'

interface Props {
  route: RouteProp<DataEntryRoutes, 'EditProduct'>
}

/** Staff add what a product lacks, and correct it. Every product gets an editor of its own. */
export const EditProductScreen = ({ route }: Props) => (
  <EditProduct key={route.params.id} product={route.params} />
)

function EditProduct({ product }: { product: ItemToEdit }) {
  const editor = useProductDraft(product)
  const { draft, change, field } = editor
  const { isBusy, isAdmin, mayDecide, save, skip, dialog } = useEditItem(product, editor)

  return (
    <EditorScreen
      title="Edit Product"
      isBusy={isBusy}
      dialog={dialog}
      onMiddleLinkAction={skip}
      onSubmit={save}
      over={<ExtendedDataProduct position="fixed" upc={product.upc} onSubmit={change} />}
    >
      <ReviewImages
        product={product}
        draft={draft}
        change={change}
        deletable={{ largeImage: mayDecide, ingredientImage: true }}
      />
      <InputField placeholder="name" {...field('name')} />
      {mayDecide && <ApprovalDropdown {...field('approvalStatus')} />}
      <IngredientTexts product={product} draft={draft} change={change}>
        <TextArea label="Claims" placeholder="tap to add" {...field('claims')} />
        <TextArea label="Labels" placeholder="tap to add" {...field('labels')} />
      </IngredientTexts>
      <BrandField {...field('brand')} canClear={mayDecide} />
      <SubcategoryField {...field('categories')} />
      {mayDecide && (
        <>
          <RelatedTaLists {...field('taLists')} />
          <RelatedCategorizedTaLists {...field('categorizedTaLists')} hasCategory={hasCategory(draft)} />
        </>
      )}
      <TextArea label="Exception" placeholder="Exception" {...field('approvalStatusException')} />
      <RecentEditors productId={product.id} />
      <AmazonFields draft={draft} change={change} isReadOnly={!isAdmin} />
      <UnEditableData title="Barcode" value={product.upc} />
      <UnEditableData title="Scan Count" value={product.scanCounter} />
      {!mayDecide && <TACompletedStatus approvalStatus={draft.approvalStatus} light={false} />}
      <RoomForExtendedData />
    </EditorScreen>
  )
}
