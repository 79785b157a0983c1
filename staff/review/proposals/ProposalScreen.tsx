import type { RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { Fonts } from '#/app/theme'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { ApprovalDropdown } from '#/staff/kit/fields/ApprovalDropdown'
import { InputField } from '#/staff/kit/fields/InputField'
import { RecentEditors } from '#/staff/kit/fields/RecentEditors'
import { SuccessModal } from '#/staff/kit/fields/SuccessModal'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { IngredientField } from '#/staff/kit/ingredients/IngredientField'
import type { IngredientRecognition } from '#/staff/kit/ingredients/recognition'
import { ScannedIngredients } from '#/staff/kit/ingredients/ScannedIngredients'
import { excludeEmptyImages } from '#/staff/kit/photos'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { RelatedTaLists } from '#/staff/kit/pickers/RelatedTaLists'
import { SubcategoryField } from '#/staff/kit/pickers/SubcategoryField'
import { ApproveReject } from '#/staff/kit/pictures/ApproveReject'
import { useProductDraft } from '#/staff/kit/productDraft'
import type { ReviewRoutes } from '../routes'
import { OfferedPhotos, photoOfIngredients } from './OfferedPhotos'
import { ReportedIssues } from './ReportedIssues'
import { imageProposals, type ProposalSource, questionableProducts, reportedIssues } from './sources'
import { useProposal, useRefilledQueue } from './useProposal'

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
function ProposalScreen({ product, source }: Props) {
  useRefilledQueue(source, product.id)
  return <ProposalEditor key={product.id} product={product} source={source} />
}

function ProposalEditor({ product, source }: Props) {
  const { images = [], ingredientImages = [], reportedIssues: reports } = product
  // Most reports bring no photo, or only one.
  const offered = source.isReport
    ? { images: excludeEmptyImages(images), ingredientImages: excludeEmptyImages(ingredientImages) }
    : { images, ingredientImages }
  const { draft, change, text } = useProductDraft(product, { approvalStatus: source.approvalStatus, offered })
  const { isBusy, approve, reject, dialog } = useProposal(source, draft)
  const [recognised, setRecognised] = useState<IngredientRecognition>()

  const { name: photoName, photo } = photoOfIngredients(draft)
  const beside = { photo, setPhoto: text(photoName).onChange }
  // In a report these two stay beside the photo that the product has.
  const besideActive = source.isReport
    ? { photo: draft.ingredientImage, setPhoto: text('ingredientImage').onChange }
    : beside

  return (
    <EditorScreen
      title={source.title}
      isBusy={isBusy}
      over={
        <>
          <ApproveReject isLoading={isBusy} approve={approve} reject={reject} />
          <ScannedIngredients
            answer={isBusy || dialog.isVisible ? undefined : recognised}
            onTake={change}
            onClose={() => setRecognised(undefined)}
          />
          <SuccessModal {...dialog} />
        </>
      }
    >
      <OfferedPhotos draft={draft} change={change} canAdd={source.isReport} onRecognised={setRecognised} />
      <InputField placeholder="name" {...text('name')} />
      <ApprovalDropdown
        defaultValue={draft.approvalStatus}
        onSelect={approvalStatus => change({ approvalStatus })}
      />
      <IngredientField
        kind="ingredients"
        {...text('ingredients')}
        ingredientsSet={product.ingredientsSet}
        {...beside}
      />
      <TextArea label="Claims" placeholder="tap to add" {...text('claims')} />
      <TextArea label="Labels" placeholder="tap to add" {...text('labels')} />
      <IngredientField kind="containsClause" {...text('containsClause')} {...beside} />
      <IngredientField
        kind="activeIngredients"
        {...text('activeIngredients')}
        ingredientsSet={product.activeIngredientsSet}
        {...besideActive}
      />
      <IngredientField
        kind="inactiveIngredients"
        {...text('inactiveIngredients')}
        ingredientsSet={product.inactiveIngredientsSet}
        {...besideActive}
      />
      <BrandField brand={draft.brand} onChange={brand => change({ brand })} canClear />
      <SubcategoryField categories={draft.categories} onChange={categories => change({ categories })} />
      <RelatedTaLists taLists={draft.taLists} onChange={taLists => change({ taLists })} />
      <TextArea label="Exception" placeholder="Exception" {...text('approvalStatusException')} />
      <UnEditableData title="Barcode" value={product.upc} />
      {source.isReport && <RecentEditors productId={product.id} />}
      <TextArea label="Shopping tips" placeholder="tap to add" {...text('description')} />
      {source.isReport && reports && <ReportedIssues reports={reports} />}
      <View style={{ height: ROOM_FOR_BAR }} />
    </EditorScreen>
  )
}

const ROOM_FOR_BAR = 95 * Fonts.fontScale
