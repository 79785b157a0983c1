import type { RouteProp } from '@react-navigation/native'
import type { ServerReply } from '#/app/api/replies'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { Brand } from '#/features/explore/brands/brands'
import { RelatedBrands } from '#/staff/curation/brands/RelatedBrands'
import type { CurationRoutes } from '#/staff/curation/routes'
import { useCuration } from '#/staff/curation/useCuration'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { InputField } from '#/staff/kit/fields/InputField'
import { PictureField } from '#/staff/kit/fields/PictureField'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { BrandPriorityTags } from './BrandPriorityTags'
import { brandForm, draftOf } from './brandForm'

interface Props {
  route: RouteProp<CurationRoutes, 'EditBrand'>
}

/** Staff create a brand or change one. */
export function EditBrandScreen({ route: { params = {} } }: Props) {
  const { item, successModalOverrides } = params
  const profile = useAppSelector(rootSelectors.getProfile)
  const { draft, renew, field } = useDraft(() => draftOf(item))
  const { isBusy, save, dialogOf } = useCuration<Brand, ServerReply & { brand?: Brand }>(
    draft.name,
    successModalOverrides,
  )
  const isNew = !draft.id

  const saveBrand = () =>
    save({
      endpoint: () =>
        endpointByRole(profile, isNew ? 'brand/create' : 'brand/update', 'promoteddataentry', 'admin'),
      form: () => brandForm(draft),
      read: reply => reply?.brand,
    })

  return (
    <EditorScreen
      title={isNew ? 'New Brand' : 'Edit Brand'}
      rightActionName={isNew ? 'Add' : 'Update'}
      onSubmit={saveBrand}
      isBusy={isBusy}
      dialog={dialogOf({
        kind: 'Brand',
        isNew,
        next: { text: 'Add another Brand', onPress: () => renew(draftOf()) },
      })}
    >
      <PictureField name="Logo" {...field('image')} />
      <InputField placeholder="Brand name" {...field('name')} />
      <SwitchField label="High Priority" tooltip="related products first" {...field('isPriority')} />
      {draft.isPriority && <BrandPriorityTags {...field('priorityTags')} />}
      <SwitchField
        label="Featured"
        tooltip="is present in list of featured brands"
        {...field('isFeatured')}
      />
      <SwitchField
        label="Featured enabled"
        tooltip="is shown in list of featured brands"
        {...field('isFeaturedEnabled')}
      />
      <RelatedBrands {...field('relatedBrands')} />
      <SwitchField label="Tovin Approved" {...field('isApproved')} />
      <TextArea
        label="Description"
        placeholder="tap to add"
        autoCapitalize="none"
        autoCorrect={false}
        {...field('description')}
      />
    </EditorScreen>
  )
}
