import type { RouteProp } from '@react-navigation/native'
import { Colors } from '#/app/theme'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { InputField } from '#/staff/kit/fields/InputField'
import { PictureField } from '#/staff/kit/fields/PictureField'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { Trash } from '#/ui/icons'
import { draftOf, isComplete } from './promotionForm'
import { usePromotion } from './usePromotion'

interface Props {
  route: RouteProp<CurationRoutes, 'EditPromotion'>
}

/** Staff write an offer. */
export function EditPromotionScreen({ route }: Props) {
  const { draft, change, renew, field } = useDraft(() => draftOf(route.params?.item))
  const { isBusy, save, remove, dialog } = usePromotion(draft, () => renew(draftOf()))
  const isNew = draft.id === undefined

  return (
    <EditorScreen
      title={isNew ? 'Add Promotion' : 'Edit Promotion'}
      isBusy={isBusy}
      dialog={dialog}
      onMiddleLinkAction={isNew ? undefined : remove}
      middleActionName="Delete"
      // An icon, because the word would touch its neighbours.
      middleActionIcon={<Trash fill={Colors.destructive} />}
      rightActionName={isNew ? 'Add' : 'Update'}
      disabled={!isComplete(draft)}
      onSubmit={save}
    >
      <PictureField
        name="Logo"
        value={draft.image}
        onChange={(image, imageFile) => change({ image, imageFile })}
      />
      <PictureField
        name="Background Image"
        isWide
        value={draft.backgroundImage}
        onChange={(backgroundImage, backgroundImageFile) => change({ backgroundImage, backgroundImageFile })}
      />
      <InputField placeholder="Promo name" {...field('name')} />
      <SwitchField label="Is Savorine promo" {...field('isSavorinePromo')} />
      <SwitchField label="Enable promo" {...field('isEnabled')} />
      <TextArea label="Promo description" placeholder="tap to add" {...field('description')} />
      <SwitchField
        label="Promo code needed"
        value={draft.isPromoNeeded}
        onChange={isPromoNeeded => change({ isPromoNeeded, promoCode: '' })}
      />
      {draft.isPromoNeeded && <TextArea label="Promo code" {...asTyped} {...field('promoCode')} />}
      <TextArea label="Button text" {...asTyped} {...field('buttonText')} />
      <TextArea label="URL" {...asTyped} {...field('link')} />
      <TextArea label="Sponsor Info Label" {...asTyped} {...field('sponsorshipInfo')} />
    </EditorScreen>
  )
}

const asTyped = { placeholder: 'tap to add', autoCapitalize: 'none', autoCorrect: false } as const
