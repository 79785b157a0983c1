import type { RouteProp } from '@react-navigation/native'
import type { DataEntryRoutes } from '#/staff/dataentry/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useProductDraft } from '#/staff/kit/editor/productDraft'
import { AmazonFields } from '#/staff/kit/fields/AmazonFields'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { RecentEditors } from '#/staff/kit/fields/RecentEditors'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { ExtendedDataProduct } from '#/staff/kit/ingredients/ExtendedDataProduct'
import { IngredientTexts } from '#/staff/kit/ingredients/IngredientTexts'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { useTurnableScreen } from '#/staff/kit/pictures/useTurnableScreen'
import { useAmazonProduct } from './useAmazonProduct'

interface Props {
  route: RouteProp<DataEntryRoutes, 'AmazonProduct'>
}

/** Staff note whether the online retailer sells a product, and where. Every product gets an editor of its own. */
export const AmazonProductScreen = ({ route }: Props) => (
  <AmazonProduct key={route.params.id} product={route.params} />
)

function AmazonProduct({ product }: { product: DataEntryRoutes['AmazonProduct'] }) {
  useTurnableScreen()
  const editor = useProductDraft(product)
  const { draft, change, field } = editor
  const { isBusy, mayDecide, save, dialog } = useAmazonProduct(product, editor)

  return (
    <EditorScreen
      title="Amazon Sellable"
      isBusy={isBusy}
      dialog={dialog}
      onSubmit={save}
      over={<ExtendedDataProduct position="fixed" upc={product.upc} onSubmit={change} />}
    >
      <ReviewImages product={product} draft={draft} change={change} deletable={{ ingredientImage: true }} />
      <InputField placeholder="name" {...field('name')} />
      {product.isFromAmazonSellable && <AmazonFields draft={draft} change={change} />}
      {mayDecide && <ApprovalDropdown {...field('approvalStatus')} />}
      <IngredientTexts product={product} draft={draft} change={change} />
      <BrandField {...field('brand')} canClear={mayDecide} />
      <SubcategoryField {...field('categories')} />
      <TextArea label="Exception" placeholder="Exception" {...field('approvalStatusException')} />
      <RecentEditors productId={product.id} />
      <UnEditableData title="Barcode" value={product.upc} />
      {!mayDecide && <TACompletedStatus approvalStatus={draft.approvalStatus} light={false} />}
    </EditorScreen>
  )
}
