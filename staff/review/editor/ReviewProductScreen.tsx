import type { RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { SuccessModal } from '#/staff/kit/fields/SuccessModal'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { UpdateByUserInfo } from '#/staff/kit/fields/UpdateByUserInfo'
import { Doubt, Exception } from '#/staff/kit/icons'
import { ExtendedDataProduct } from '#/staff/kit/ingredients/ExtendedDataProduct'
import { IngredientField } from '#/staff/kit/ingredients/IngredientField'
import type { IngredientKind, IngredientRecognition } from '#/staff/kit/ingredients/recognition'
import { ScannedIngredients } from '#/staff/kit/ingredients/ScannedIngredients'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { RelatedTaLists } from '#/staff/kit/pickers/RelatedTaLists'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ReviewImages } from '#/staff/kit/pictures/ReviewImages'
import { useTurnableScreen } from '#/staff/kit/pictures/useTurnableScreen'
import { useProductDraft } from '#/staff/kit/productDraft'
import type { OpenedProduct, ReviewRoutes } from '../routes'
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
  const { draft, change, text, changedFields } = useProductDraft(product)
  const { isBusy, mayDecide, deletablePhotos, save, doubt, exclude, dialog } = useReview(
    product,
    draft,
    changedFields,
  )
  const [recognised, setRecognised] = useState<IngredientRecognition>()
  const ingredientText = (kind: IngredientKind) => ({
    ...text(kind),
    kind,
    photo: draft.ingredientImage,
    setPhoto: text('ingredientImage').onChange,
  })

  return (
    <EditorScreen
      title="Review Product"
      isBusy={isBusy}
      onMiddleLinkAction={doubt}
      middleActionName="Doubt"
      middleActionIcon={<Doubt />}
      onAfterTitleAction={exclude}
      afterTitleActionName="Exclude"
      afterTitleActionIcon={<Exception />}
      onSubmit={save}
      over={
        <>
          <ExtendedDataProduct position="fixed" upc={product.upc ?? ''} isShown={!isBusy} onSubmit={change} />
          <ScannedIngredients
            answer={isBusy || dialog.isVisible ? undefined : recognised}
            onTake={change}
            onClose={() => setRecognised(undefined)}
          />
          <SuccessModal {...dialog} />
        </>
      }
    >
      <ReviewImages draft={draft} change={change} deletable={deletablePhotos} onRecognised={setRecognised} />
      <InputField placeholder="name" {...text('name')} />
      {mayDecide ? (
        <ApprovalDropdown
          defaultValue={draft.approvalStatus}
          onSelect={approvalStatus => change({ approvalStatus })}
        />
      ) : (
        <TACompletedStatus approvalStatus={draft.approvalStatus} light={false} />
      )}
      <IngredientField {...ingredientText('ingredients')} ingredientsSet={product.ingredientsSet} />
      <TextArea label="Claims" placeholder="tap to add" {...text('claims')} />
      <TextArea label="Labels" placeholder="tap to add" {...text('labels')} />
      <IngredientField {...ingredientText('containsClause')} />
      <IngredientField
        {...ingredientText('activeIngredients')}
        ingredientsSet={product.activeIngredientsSet}
      />
      <IngredientField
        {...ingredientText('inactiveIngredients')}
        ingredientsSet={product.inactiveIngredientsSet}
      />
      <BrandField brand={draft.brand} onChange={brand => change({ brand })} canClear={mayDecide} />
      <SubcategoryField categories={draft.categories} onChange={categories => change({ categories })} />
      {mayDecide && <RelatedTaLists taLists={draft.taLists} onChange={taLists => change({ taLists })} />}
      <TextArea label="Exception" placeholder="Exception" {...text('approvalStatusException')} />
      <UpdateByUserInfo title="Approved By" id={product.promotedDataEntryRecentUserProfileId} />
      <UpdateByUserInfo title="Last Updated By" id={product.latestUpdateUserProfileId} />
      <UnEditableData title="Barcode" value={product.upc} />
      <UnEditableData title="Scan Count" value={product.scanCounter} />
      <TextArea label="Shopping tips" placeholder="tap to add" {...text('description')} />
    </EditorScreen>
  )
}
